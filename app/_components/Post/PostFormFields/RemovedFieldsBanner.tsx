import { Translate } from 'app/_translate';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { usePostContextState } from '../PostContext/PostContext';
import { leftOut } from '../PostContext/receiveForm';

/** Stands beside the button that saves: with the next press, the text of a removed field is lost. */
export function RemovedFieldsBanner() {
  const { state } = usePostContextState();
  const names = leftOut(state).map(({ field }) => field.label.input || field.name);
  if (!names.length) return null;
  return (
    <FullWidthBanner>
      <Translate id="fields_just_removed" extraProps={{ names: names.join(', ') }} />
    </FullWidthBanner>
  );
}
