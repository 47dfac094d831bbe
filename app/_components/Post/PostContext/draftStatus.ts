import { isEqual } from 'app/_helpers/isEqual';
import { isDraft, type KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import type { PostEditorState, SentDraft } from './types';

/**
 * What has become of the composer's draft on the server:
 * - open: it can be saved, scheduled and published
 * - scheduled, published: with the text that is in the composer, so that only the answer was lost
 * - ended: elsewhere, as on another device, or before the author wrote on
 */
export type DraftStatus = 'open' | 'scheduled' | 'published' | 'ended';

interface Written {
  state: PostEditorState;
  isSuperAdmin: boolean;
}

export const asSent = (state: PostEditorState): SentDraft => {
  const { postId, content, roomId, folderId, recipientUserIds, recipientEmails } = state;
  return { postId, content, roomId, folderId, recipientUserIds, recipientEmails };
};

export function draftStatus(post: KnownPost, { state, isSuperAdmin }: Written): DraftStatus {
  if (isDraft(post)) return 'open';
  if (post.deleted) return 'ended';
  const isSent = state.sent?.postId === post.id && isEqual(state.sent, asSent(state));
  if (isSent) return post.scheduledDraft ? 'scheduled' : 'published';
  // Another device may have published all that is written here.
  const isWhole =
    !post.scheduledDraft && !checkIfPostIsEdited({ state, saved: post, isSuperAdmin });
  return isWhole ? 'published' : 'ended';
}
