import { failure } from '../guards';
import type { Store } from '../store';
import type { Post } from '../store/posts';
import type { ContentInput } from './contentInput';

/** A list counts as empty if all that is left in it are removed files. */
function isBlank(value: unknown): boolean {
  if (Array.isArray(value)) return value.every((entry) => entry?.deleted);
  return typeof value === 'string' ? !value.trim() : !value;
}

/**
 * Refuses content that would leave the title or a required field blank. Call it before saving, so
 * that a refused edit changes nothing. Of a published post, only what is sent gets checked.
 */
export function requireComplete(store: Store, post: Post, content: ContentInput): void {
  const fields = store.forms.get(post.formId)?.fields.filter(({ required }) => required) ?? [];
  const inputs = [
    {
      name: 'title',
      label: 'Title',
      isSent: 'title' in content,
      value: content.title ?? post.title,
    },
    ...fields.map(({ name, label }) => ({
      name,
      label: label.post || label.input,
      isSent: name in (content.form ?? {}),
      value: (content.form?.[name] ?? post.form[name])?.value,
    })),
  ];
  const errors = inputs
    .filter(({ isSent, value }) => (isSent || post.status !== 'published') && isBlank(value))
    .map(({ name, label }) => ({
      type: 'InvalidFormValue',
      inputName: name,
      message: `${label} is required`,
    }));
  if (!errors.length) return;
  throw failure(errors.map(({ message }) => message).join(', '), 'BAD_USER_INPUT', { errors });
}
