import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { createContext, type ReactNode, use, useMemo } from 'react';

interface CommentedPost {
  roomId: number | undefined;
  prohibitComments: boolean;
  archived: boolean;
  /** May change and delete everybody's comments. */
  isModerator: boolean;
}

const CommentedPostContext = createContext<CommentedPost>({
  roomId: undefined,
  prohibitComments: false,
  archived: false,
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
  const roomId = post.room?.id;
  const isModerator = useIsRoomAdmin({ roomId: roomId ?? 0 });
  const value = useMemo(
    () => ({ roomId, prohibitComments, archived, isModerator }),
    [roomId, prohibitComments, archived, isModerator],
  );
  return <CommentedPostContext value={value}>{children}</CommentedPostContext>;
}

export const useCommentedPost = () => use(CommentedPostContext);
