import { openExternalLink } from 'app/native/openExternalLink';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { decodeHTML } from 'lib/decodeHTML';

export interface PostWithEmail {
  post: KnownPost;
  /** The author's address. */
  userEmail?: string | null;
}

export function useSendPostClientEmail({ post, userEmail }: PostWithEmail) {
  const sendEmailToClient = () => {
    const title = encodeURIComponent(decodeHTML(post.content?.title ?? ''));
    void openExternalLink(`mailto:${userEmail ?? ''}?subject=Re:%20${title}`);
  };
  return { sendEmailToClient };
}
