/*
 * Looks the member up in another field of the saved post, the one that `onlyEditable` names.
 * Without that setting anyone may answer; with it, a value that is missing or no list lets nobody
 * answer.
 */
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { usePostContextState } from '../../PostContext/PostContext';
import { savedValue } from '../../PostContext/savedValue';
import type { FieldProps } from '../FieldProps';

/**
 * An entry can name a user, a group or both, and a match on either is enough.
 */
interface Entry {
  user_id?: number;
  group_id?: number;
}

/** Whether the member may answer. Some posts restrict this to those listed in another field. */
export function useIsEditable({ fieldOptions }: { fieldOptions: FieldProps['options'] }) {
  const { saved } = usePostContextState();
  const { data: member } = useUser();
  const field = fieldOptions?.onlyEditable;
  if (!field) return { editable: true };

  const respondents = savedValue(saved, String(field));
  // An entry without `user_id` must not match a member who hasn't loaded, whose id is undefined
  // too. Hence the checks for undefined before comparing.
  const matchesMember = ({ user_id, group_id }: Entry) =>
    (user_id !== undefined && user_id === member?.id) ||
    (group_id !== undefined && Boolean(member?.groupIds.includes(group_id)));
  return { editable: Array.isArray(respondents) && respondents.some(matchesMember) };
}
