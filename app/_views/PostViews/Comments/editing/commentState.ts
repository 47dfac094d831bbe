import { withSavedThumbnails } from 'app/_components/Post/PostContext/comparator/compareAttachments';
import { isEqual } from 'app/_helpers/isEqual';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';

/** "add" means that a reply box is open under the comment. */
export const ModeTypes = { view: 'view', edit: 'edit', add: 'add' } as const;
export type ModeTypes = keyof typeof ModeTypes;

/** A comment's working copy. A saved comment has the same shape. */
export interface CommentState {
  content: { body?: string | null; attachments?: Attachment[] | null };
}

/** The content as it is sent to the server. */
export const contentOf = ({ content }: CommentState) => ({
  body: content.body ?? '',
  attachments: content.attachments ?? [],
});

export const hasContent = ({ content }: CommentState) =>
  Boolean(content.body || content.attachments?.length);

const comparedFiles = (files: Attachment[]) =>
  files.map(({ id, note, thumbnailUrl }) => ({ id, note, thumbnailUrl }));

/** Reordering files is a change; renaming one is not. */
export function hasCommentContentChanged({
  state,
  saved,
}: {
  state: CommentState;
  saved?: CommentState;
}) {
  if (!saved) return false;
  const { body } = state.content;
  if (typeof body === 'string' && body !== contentOf(saved).body) return true;
  const savedFiles = contentOf(saved).attachments;
  const files = withSavedThumbnails(contentOf(state).attachments, savedFiles);
  return !isEqual(comparedFiles(files), comparedFiles(savedFiles));
}

const wordsOf = (state: CommentState) => {
  const { body, attachments } = contentOf(state);
  return [body.trim(), attachments.map(({ id, note }) => [id, note ?? ''])];
};

/** Whether two versions say the same. What the server adds to a file by itself doesn't count. */
export const hasSameWords = (a: CommentState, b: CommentState) => isEqual(wordsOf(a), wordsOf(b));
