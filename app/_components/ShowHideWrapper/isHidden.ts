import type {
  ShowHideEntry,
  ShowHideRecord,
} from 'app/vantor/hooks/settings/query/useShowHideSetting';

interface Member {
  id: number;
  groupIds?: readonly number[] | null;
}

/** Stored entries come from pickers, whose ids may be strings. */
const isSame = (id: unknown, other: unknown) => String(id) === String(other);

const isAmong = ({ id, groupIds }: Member, entries: readonly ShowHideEntry[] = []) =>
  entries.some((entry) =>
    entry.type === 'user'
      ? isSame(entry.id, id)
      : entry.type === 'group' && groupIds?.some((groupId) => isSame(entry.id, groupId)),
  );

/** An element is hidden from a member who is on the exclude list and not on the include list. */
export const isHidden = (member: Member, { showExclude, showInclude }: ShowHideRecord) =>
  isAmong(member, showExclude) && !isAmong(member, showInclude);
