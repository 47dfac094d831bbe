import type { Actor } from '../context';
import { failure } from '../guards';
import type { Post } from '../store/posts';
import type { ContentInput } from './contentInput';
import { isAuthorAsked } from './formValues';

/** Some editors report a record or rows without any content. */
const BLANK_BY_TYPE: Record<string, (value: unknown) => boolean> = {
  contact: (value) => !Object(value).id,
  event_datetime: (value) => !Object(value).start_datetime,
  metadata: (value) => ![value].flat().some((row) => Object(row).name || Object(row).value),
};

/** A list counts as empty if all that is left in it are removed files. */
function isBlank(value: unknown, type = ''): boolean {
  if (BLANK_BY_TYPE[type]?.(value)) return true;
  if (Array.isArray(value)) return value.every((entry) => entry?.deleted);
  return typeof value === 'string' ? !value.trim() : !value;
}

/**
 * Refuses content that would leave the title or a required field blank, of those that the author
 * can fill in. Call it before saving, so
 * that a refused edit changes nothing. Of a published post, only what is sent gets checked.
 */
export function requireComplete({ store, member }: Actor, post: Post, content: ContentInput): void {
  const fields =
    store.forms
      .get(post.formId)
      ?.fields.filter((field) => field.required && isAuthorAsked(store, post, field, member)) ?? [];
  const inputs = [
    {
      name: 'title',
      type: 'title',
      label: 'Title',
      isSent: 'title' in content,
      value: content.title ?? post.title,
    },
    ...fields.map(({ name, type, label }) => ({
      name,
      type,
      label: label.post || label.input,
      isSent: !!content.form?.[name],
      value: (content.form?.[name] ?? post.form[name])?.value,
    })),
  ];
  const errors = inputs
    .filter(
      ({ isSent, value, type }) => (isSent || post.status !== 'published') && isBlank(value, type),
    )
    .map(({ name, label }) => ({
      type: 'InvalidFormValue',
      inputName: name,
      message: `${label} is required`,
    }));
  if (!errors.length) return;
  throw failure(errors.map(({ message }) => message).join(', '), 'BAD_USER_INPUT', { errors });
}
