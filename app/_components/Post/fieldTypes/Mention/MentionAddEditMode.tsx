/*
 * Edits a list of members and groups through a search box. The saved list is turned into picker
 * entries by mentionEntries, unless earlier picks are at hand. Each change goes out through
 * joinMentions as one comma-separated string, with the entries themselves as second argument.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { SearchType } from 'app/types';
import { usePostContextState } from '../../PostContext/PostContext';
import type { EditorProps } from '../FieldProps';
import { joinMentions, mentionEntries } from './mentionEntries';

const MAX_PASTED_ENTRIES = 1000;

/** Picks from the members of the post's room; without a room, from everyone. */
export default function MentionAddEditMode({
  label,
  savedValue,
  picks,
  options,
  required,
  onChange,
}: EditorProps) {
  // The room can be null here, while the picker takes undefined for no room, so it is converted
  // below.
  const { roomId } = usePostContextState().state;
  return (
    <AsyncSearchAutoComplete
      multiple
      allowPaste
      keepsUnmatched
      maxPasteItemsAllowed={MAX_PASTED_ENTRIES}
      type={options?.groupMention ? SearchType.userAndGroup : SearchType.user}
      roomId={options?.searchAllRooms ? undefined : (roomId ?? undefined)}
      roomOwnersOnly={Boolean(options?.roomOwnersOnly)}
      label={label.input}
      required={required}
      defaultValue={picks ?? mentionEntries(savedValue)}
      onStateChange={(entries) => onChange(joinMentions(entries), entries)}
    />
  );
}
