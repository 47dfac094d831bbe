import { useUser } from 'app/vantor/hooks/user';
import { usePostContextState } from '../../PostContext/PostContext';
import { savedValue } from '../../PostContext/savedValue';
import type { FieldProps } from '../FieldProps';

interface Entry {
  user_id?: number;
  group_id?: number;
}

/** Whether the member is among those who are asked; some posts name them in another field. */
export function useIsEditable({ fieldOptions }: { fieldOptions: FieldProps['options'] }) {
  const { saved } = usePostContextState();
  const { data: member } = useUser();
  const field = fieldOptions?.onlyEditable;
  if (!field) return { editable: true };

  const asked = savedValue(saved, String(field));
  const isAsked = ({ user_id, group_id }: Entry) =>
    (user_id !== undefined && user_id === member?.id) ||
    (group_id !== undefined && Boolean(member?.groupIds.includes(group_id)));
  return { editable: Array.isArray(asked) && asked.some(isAsked) };
}
