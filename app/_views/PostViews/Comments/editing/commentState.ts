import { isEqual } from 'app/_helpers/isEqual';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';

/** "add" means that a reply box is open under the comment. */
export const ModeTypes = { view: 'view', edit: 'edit', add: 'add' } as const;
export type ModeTypes = keyof typeof ModeTypes;

/** A comment's working copy. A saved comment has the same shape. */
export interface CommentState {
  content: { body?: string | null; attachments?: Attachment[] | null };
}

export const CommentStateAction = {
  setContentBody: 0,
  setContentAttachments: 1,
  resetContent: 2,
  setContentFromSaved: 3,
} as const;
type Kinds = typeof CommentStateAction;

export type CommentAction =
  | { type: Kinds['setContentBody']; body: string }
  | { type: Kinds['setContentAttachments']; attachments: Attachment[] }
  | { type: Kinds['resetContent'] }
  | { type: Kinds['setContentFromSaved']; saved: CommentState };

export function commentStateReducer(
  { content }: CommentState,
  action: CommentAction,
): CommentState {
  switch (action.type) {
    case CommentStateAction.setContentBody:
      return { content: { ...content, body: action.body } };
    case CommentStateAction.setContentAttachments:
      return { content: { ...content, attachments: action.attachments } };
    case CommentStateAction.resetContent:
      return { content: {} };
    case CommentStateAction.setContentFromSaved:
      return { content: action.saved.content };
    default:
      throw new Error();
  }
}

/** The content as it is sent to the server. */
export const contentOf = ({ content }: CommentState) => ({
  body: content.body ?? '',
  attachments: content.attachments ?? [],
});

export const hasContent = ({ content }: CommentState) =>
  Boolean(content.body || content.attachments?.length);

const comparedFiles = (state: CommentState) =>
  contentOf(state).attachments.map(({ id, note, thumbnailUrl }) => ({ id, note, thumbnailUrl }));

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
  return !isEqual(comparedFiles(state), comparedFiles(saved));
}
