import { Translate } from 'app/_translate';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import type { FilledField } from '../PostContext/types';

/** Stands beside the button that saves: the next press leaves out what was entered in these fields. */
export function RemovedFieldsBanner({ removed }: { removed: Pick<FilledField, 'field'>[] }) {
  if (!removed.length) return null;
  const names = removed.map(({ field }) => field.label.input || field.name).join(', ');
  return (
    <FullWidthBanner>
      <Translate id="fields_left_out" extraProps={{ names }} />
    </FullWidthBanner>
  );
}
