import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';

/**
 * The ZIP of a post's or comment's files, on our own server. The browser opens the URL directly, so
 * it carries the session keys: build it when it is opened, and never render it.
 */
export function archiveUrl(postId: number, commentId?: number) {
  const query = new URLSearchParams({
    shared_key: getSharedKey() || '',
    session_key: getSessionKey() || '',
    ...(commentId && { comment_id: String(commentId) }),
  });
  return `${getMainDomain()}/zip/${postId}/atoms.json?${query}`;
}
