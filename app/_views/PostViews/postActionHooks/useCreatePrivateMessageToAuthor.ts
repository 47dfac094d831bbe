import { AddPostType } from 'app/_components/Post/AddPostType';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type AnsweredPost, useResponseContent } from './useResponseContent';

export function useCreatePrivateMessageToAuthor({
  post,
}: {
  post: AnsweredPost & Pick<KnownPost, 'user'>;
}) {
  const content = useResponseContent(post);
  const openComposer = useOpenComposer();
  const createPrivateMessage = () => {
    if (!post.user) return;
    const { id, displayName = '', avatarSrc = null } = post.user;
    const privatePostRecipients = [{ id, displayName, avatarSrc }];
    openComposer(AddPostType.Private, { privatePostRecipients, content });
  };
  return { createPrivateMessage };
}
