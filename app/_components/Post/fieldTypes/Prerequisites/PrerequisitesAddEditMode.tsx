/*
 * Lets the user search for posts and pick several as prerequisites. Earlier picks take precedence
 * over the saved list as the starting selection, and each change reports the joined ids together
 * with the entries they came from.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { SearchType } from 'app/types';
import { joinAltPostIds } from '../AltPostId/altPostIds';
import type { EditorProps } from '../FieldProps';
import { prerequisites } from '../valueRules';

/** Reads a list of prerequisites, but reports their ids as a comma-separated string. */
export default function PrerequisitesAddEditMode({
  label,
  savedValue,
  picks,
  required,
  onChange,
}: EditorProps) {
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.altPostId}
      label={label.input}
      required={required}
      defaultValue={picks ?? prerequisites.entriesOf(savedValue)}
      onStateChange={(entries) => onChange(joinAltPostIds(entries), entries)}
    />
  );
}
