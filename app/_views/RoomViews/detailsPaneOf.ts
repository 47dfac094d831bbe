export interface DetailsPaneFacts {
  roomId: number;
  isValidPostId: boolean;
  /** While `loading` or after a failure, the cached post if there is one. */
  post?: { room?: { id: number } | null; deleted?: boolean | null } | null;
  loading: boolean;
  isValidMemberId: boolean;
  isValidPage: boolean;
}

export type DetailsPane = 'post' | 'loadingPost' | 'movedPost' | 'member' | 'dashboard' | 'empty';

/** What a room's details pane shows. The first rule that applies wins. */
export function detailsPaneOf({ roomId, post, loading, ...url }: DetailsPaneFacts): DetailsPane {
  if (url.isValidPostId) {
    if (post?.room?.id === roomId) return 'post';
    if (loading) return 'loadingPost';
    if (post?.deleted === false) return 'movedPost';
    // The post view reports a deleted or missing post itself.
    if (!post?.room?.id) return 'post';
  }
  if (url.isValidMemberId) return 'member';
  return url.isValidPage ? 'dashboard' : 'empty';
}
