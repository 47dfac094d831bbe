import { Translate } from 'app/_translate';
import { styled, T3 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { AddNewFormField } from './AddNewFormField';
import { FormEditorFields } from './FormEditorFields';
import { FormEditorInfo } from './FormEditorInfo';
import { FormEditorTitle } from './FormEditorTitle';

/** The form's own settings, then a card for each field. */
export const FormEditor = () => (
  <Column>
    <Heading>
      <Translate id="form_settings" />
    </Heading>
    <FormEditorInfo />
    <Heading>
      <Translate id="form_fields_editor" />
    </Heading>
    <FormEditorTitle />
    <FormEditorFields />
    <AddNewFormField />
  </Column>
);

const Column = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;

const Heading = styled(T3.withComponent('h2'))`
  margin: 0;

  :not(:first-of-type) {
    margin-top: 1rem;
  }
  color: ${neutral(700)};
`;
