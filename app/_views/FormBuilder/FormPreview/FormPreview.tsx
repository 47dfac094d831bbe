import { Translate } from 'app/_translate';
import { T3 } from 'lib/styling';

/** The working copy as its posts will look. */
export const FormPreview = () => (
  <T3>
    <Translate id="form_preview" />
  </T3>
);
