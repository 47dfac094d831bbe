import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import type { Prerequisite } from 'app/_components/Modals/modalBodies/PrerequisitesModalBody';
import { SearchType } from 'app/types';
import { getSearchAltPostIdEntity } from 'app/vantor/hooks/search/searchEntities';
import { joinAltPostIds } from '../AltPostId/altPostIds';
import type { EditorProps } from '../FieldProps';

/** Reads a list of prerequisites, but reports their ids as a comma-separated string. */
export default function PrerequisitesAddEditMode({
  label,
  savedValue,
  picks,
  required,
  onChange,
}: EditorProps) {
  const saved: Prerequisite[] = Array.isArray(savedValue) ? savedValue : [];
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.altPostId}
      label={label.input}
      required={required}
      defaultValue={
        picks ??
        saved.map(({ alt_post_id }) => getSearchAltPostIdEntity({ altPostId: alt_post_id }))
      }
      onStateChange={(entries) => onChange(joinAltPostIds(entries), entries)}
    />
  );
}
