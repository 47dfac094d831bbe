import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { InformationLabel } from 'app/_components/FormElements/InformationLabel';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import type { EditorProps } from '../FieldProps';
import { altPostIdEntries, joinAltPostIds } from './altPostIds';

const HELP = {
  title: <Translate id="alt_post_id_help_title" />,
  paragraphs: [
    <Translate key="use" id="alt_post_id_help_use" />,
    <Translate key="any" id="alt_post_id_help_any" />,
    <Translate key="all" id="alt_post_id_help_all" />,
  ],
};

/** Picks ids that are already in use, or creates new ones. */
export default function AltPostIdAddEditMode({
  label,
  savedValue,
  options,
  required,
  onChange,
}: EditorProps) {
  return (
    <>
      <AsyncSearchAutoComplete
        padded
        allowCreateOption
        type={SearchType.altPostId}
        label={label.input}
        required={required}
        multiple={options?.limit !== 1}
        defaultValue={altPostIdEntries(savedValue)}
        onStateChange={(entries) => onChange(joinAltPostIds(entries))}
      />
      <InformationLabel text={<Translate id="alt_post_id_help" />} modalProps={HELP} />
    </>
  );
}
