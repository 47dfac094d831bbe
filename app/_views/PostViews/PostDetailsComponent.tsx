import { StickyBanner } from 'app/_components/DockedBar';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { onRoomEvent } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/roomChanges';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { useRefreshRoom, useRoomUpdates } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useCatchUp } from 'app/vantor/hooks/shared/useCatchUp';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useRefreshUser } from 'app/vantor/hooks/user/query/useUser';
import { useEffect, useEffectEvent } from 'react';
import { PostView } from './PostView';

interface PostDetailsComponentProps {
  /** The post to show; defaults to the one in the URL. */
  postId?: number;
  /** Called on unmount. */
  onClose?: () => void;
  /** Called instead of redirecting when the post is deleted or inaccessible. */
  onGone?: () => void;
}

/** The full view of a post, updated live when others change it. */
export function PostDetailsComponent({ postId, onClose, onGone }: PostDetailsComponentProps) {
  const params = useRouteParams();
  const id = postId || parseId(params.postId ?? '');
  useEffect(() => onClose, [onClose]);
  // The key resets all state (input, open menus, errors) when the post changes.
  return <LoadedPost key={id} postId={id} onGone={onGone} />;
}

/**
 * `postId` never changes for an instance. A query whose id changed would fetch during the route
 * transition, and each response would restart that render, delaying the title.
 */
function LoadedPost({ postId, onGone }: { postId: number; onGone?: () => void }) {
  const { data: post, loading, error, refetch } = usePost({ postId });
  usePostPublishedSubscription({ postId });
  const roomId = post?.room?.id ?? 0;
  const refreshRoom = useRefreshRoom(roomId);
  const refreshUser = useRefreshUser();
  // What the member may still see and do here. Nobody gets events about a post that is closed to them.
  const refresh = () => Promise.all([refetch(), roomId && refreshRoom(), refreshUser()]);
  const markStale = useLiveRefetch(refresh, { isPaused: loading, isOnScreen: true });
  useRoomUpdates(roomId, markStale);
  // The menu does so for the member's own record.
  useCatchUp(useLiveRefetch(refetch, { isPaused: loading, isOnScreen: true }));
  // If a post that was read already leaves the room, its count stays.
  const noteRoomEvent = useEffectEvent((id: number, change: number) => {
    if (id === roomId && change === 0) markStale();
  });
  useEffect(() => onRoomEvent((...event) => noteRoomEvent(...event)), []);

  // After any other failure the post stays open and offers a retry.
  const isRefused = !postId || isRecordRefused(error);
  const reason = post?.deleted ? 'post_deleted' : isRefused && 'err_removed';
  return (
    <FailureBoundary>
      <PostView
        post={post}
        loading={loading}
        error={error}
        refetch={refetch}
        gone={reason && <GonePost reason={reason} onGone={onGone} />}
      />
    </FailureBoundary>
  );
}

interface GonePostProps {
  /** A deleted post redirects to its list, an inaccessible one to the home feed. */
  reason: 'post_deleted' | 'err_removed';
  onGone?: () => void;
}

/**
 * Redirects away from a post that the member can no longer read, with a toast saying why. If they
 * are changing it, that waits until they have discarded the changes.
 */
function GonePost({ reason, onGone }: GonePostProps) {
  const { mode, isPostEdited, hasUnsavedChanges } = usePostContextState();
  const isEditing = mode === PostMode.edit;
  // Discarded changes outlast the edit by a render.
  const hasEdits = isEditing && isPostEdited;
  const { enqueueSnackbar } = useSnackbar();
  const { leaveGoneItem, setShouldRefetchList } = useSplitPaneActions();
  const message = useTranslate({ id: reason });
  const leave = useEffectEvent(() => {
    enqueueSnackbar(message);
    // Search results are JSON, so the change to the cached post doesn't reach them.
    if (history.location.pathname.startsWith(routes.search)) setShouldRefetchList(true);
    if (onGone) onGone();
    else if (reason === 'err_removed') void history.replace(routes.explicitHome);
    else leaveGoneItem();
  });
  const leaveUntouched = useEffectEvent(() => {
    if (!hasUnsavedChanges()) leave();
  });
  useEffect(() => {
    if (!isEditing) return leave();
    if (hasEdits) return;
    // The last keys may not have been reported yet, which can't be done within an effect.
    const timer = setTimeout(() => leaveUntouched());
    return () => clearTimeout(timer);
  }, [isEditing, hasEdits]);
  return hasEdits && <StickyBanner>{message}</StickyBanner>;
}
