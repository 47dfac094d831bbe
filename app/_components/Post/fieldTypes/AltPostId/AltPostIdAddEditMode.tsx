import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { InformationLabel } from 'app/_components/FormElements/InformationLabel';
import { SearchType } from 'app/types';
import type { EditorProps } from '../FieldProps';
import { altPostIdEntries, joinAltPostIds } from './altPostIds';

const INFORMATION_MODAL_PROPS = {
  title: 'Assigning a unique ID',
  paragraphs: [
    'Add an ID to a post to add it to the list of available prerequisites for other training/events.',
    "The same ID can be assigned to multiple training/events. In the case of multiple events with\n\t\tthe same ID it is evaluated as an 'OR' when determining if a person has completed the training/events.",
    "If you want to make multiple posts required (AND) you can assign different ID's\n\t\tto the requirements and then have those multiple IDs as prerequisites for the gated content",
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
      <InformationLabel text="Learn about unique IDs" modalProps={INFORMATION_MODAL_PROPS} />
    </>
  );
}
