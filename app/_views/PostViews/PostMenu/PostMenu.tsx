import { ActionMenu } from 'app/_components/MenuDropdowns/ActionMenu';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useUGCReportingPlugin } from 'app/plugins/UGCReporting/useUGCReportingPlugin';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { useShowHideSetting } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { usePostActionHookMenuItems } from '../postActionHooks/usePostActionHookMenuItems';
import { useIsAllowedToEdit } from '../useIsAllowedToEdit';
import { floatingMenuItems, headerMenuItems, hidesPrivatePosts } from './menuItems';

interface PostMenuProps {
  post: KnownPost;
  isFloating: boolean;
  /** Null while the menu is closed. */
  anchor: HTMLElement | null;
  onClose: () => void;
}

/** The actions that this member may take on a post. */
export default function PostMenu({ post, isFloating, anchor, onClose }: PostMenuProps) {
  const { isAdmin } = usePostContextState();
  const { data: member } = useUser();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { data: room } = useRoom({ roomId: post.room?.id });
  const { data: privateTab } = useShowHideSetting({ name: 'tab-private-post' });
  const userEmail = useMemberProfile(post.user?.id ?? 0, 'cache-first').data?.email;
  const items = usePostActionHookMenuItems({ post, userEmail });

  const ownersMayFeature = room.typeSpecificProps?.roomSettings?.allowRoomOwnersToFeaturePosts;
  const conditions = {
    archived: post.archived,
    isAllowedToEdit: useIsAllowedToEdit(),
    mayFeature: isAppAdmin || (ownersMayFeature && isAdmin),
    mayReport: useUGCReportingPlugin().isPluginActive,
    hidePrivatePost: member ? hidesPrivatePosts(member, privateTab) : false,
    hasAuthorEmail: Boolean(userEmail),
  };
  if (!anchor) return null;
  const names = isFloating ? floatingMenuItems(conditions) : headerMenuItems(conditions);
  return (
    <ActionMenu items={names.map((name) => items[name])} anchorEl={anchor} open onClose={onClose} />
  );
}
