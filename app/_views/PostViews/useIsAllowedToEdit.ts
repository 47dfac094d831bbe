import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useAdminOnlyEditPermission } from 'app/plugins/AdminOnlyEditPermissions/useAdminOnlyEditPermission';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isAllowedToEdit } from './isAllowedToEdit';

/** Whether the member may edit the post in context. The server checks it again. */
export function useIsAllowedToEdit(): boolean {
  const { saved: post } = usePostContextState();
  const { data: member } = useUser();
  const { adminOnlyACL } = useAdminOnlyEditPermission();
  const { data: room } = useRoom({ roomId: post?.room?.id });
  const settings = room.typeSpecificProps?.settings ?? [];
  return isAllowedToEdit({
    member,
    post,
    adminOnlyACL,
    roomSettings: settings.map(({ key }) => key),
  });
}
