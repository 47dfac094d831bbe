import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { createContext, type ReactNode, use, useMemo } from 'react';

const CommentedPostContext = createContext({
  prohibitComments: false,
  archived: false,
  /** May change and delete everybody's comments. */
  isModerator: false,
});

/**
 * Tells the comments what they need to know of their post. They don't read the post itself, since
 * its number of comments changes with each new one, which would re-render them all.
 */
export function CommentedPostProvider({
  post,
  children,
}: {
  post: KnownPost;
  children: ReactNode;
}) {
  const prohibitComments = Boolean(post.prohibitComments);
  const archived = Boolean(post.archived);
  const isModerator = useIsRoomAdmin({ roomId: post.room?.id ?? 0 });
  const value = useMemo(
    () => ({ prohibitComments, archived, isModerator }),
    [prohibitComments, archived, isModerator],
  );
  return <CommentedPostContext value={value}>{children}</CommentedPostContext>;
}

export const useCommentedPost = () => use(CommentedPostContext);
