import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { AddPostType } from '../../AddPostType';
import type { ContactValue } from './ContactValue';

/** Keeps what is typed behind a prefilled link from becoming a part of it. A plain space would collapse. */
export const BEHIND_LINK = '\u00a0';

interface Reply {
  contact: ContactValue & { id: number };
  post: Pick<KnownPost, 'id' | 'content'> | null;
  domainName?: string;
}

/** The composer's initial props for writing to a post's contact. */
export function replyTo({ contact: { type, id, name, image }, post, domainName }: Reply) {
  const title = `RE: ${post?.content?.title ?? ''}`;
  if (type === 'room' || type === 'loop') {
    const room = { id, name, iconUrl: image };
    return { type: AddPostType.Regular, preFilledPost: { room, content: { title } } };
  }
  const body = { name: 'body', value: `RE: ${domainName}/posts/${post?.id}${BEHIND_LINK}` };
  return {
    type: AddPostType.Private,
    preFilledPost: {
      privatePostRecipients: [{ id, displayName: name, avatarSrc: image }],
      content: { title, form: { body } },
    },
  };
}
