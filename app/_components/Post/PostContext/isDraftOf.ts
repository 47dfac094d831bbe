import { type KnownPost, mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import { fieldKinds } from '../fieldTypes/fieldKinds';
import { plainValue } from '../fieldTypes/valueRules';
import { hasStored } from './hasStored';
import { savedForm } from './savedValue';
import type { PostEditorState } from './types';

interface SentDraft {
  state: PostEditorState;
  isPrivate: boolean;
}

/** Whether a draft has what was sent, in the same place, and nothing besides. */
export function isDraftOf(
  { state, isPrivate }: SentDraft,
  draft: KnownPost,
  isSuperAdmin: boolean,
) {
  if (Boolean(draft.isPrivate) !== isPrivate) return false;
  if (!hasStored({ state, saved: draft, isSuperAdmin })) return false;

  const { content = {}, form } = state;
  const { attachments = [], tags } = draft.content ?? {};
  const hasMore =
    (!content.attachments && attachments.length > 0) ||
    (content.tags === undefined && Boolean(tags?.length)) ||
    (content.mentions === undefined && mentionsOf(draft).length > 0);
  return (
    !hasMore &&
    Object.entries(savedForm(draft)).every(([name, { value }]) => {
      const field = form?.fields.find((one) => one.name === name);
      const kind = field && fieldKinds[field.type];
      // What nobody is asked for comes from the server.
      const isAsked = !field || !kind || kind.isAsked(field);
      return !isAsked || name in (content.form ?? {}) || (kind?.value ?? plainValue).isEmpty(value);
    })
  );
}
