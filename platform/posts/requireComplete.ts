import type { Actor } from '../context';
import { matchesPattern } from '../forms/matchesPattern';
import { failure } from '../guards';
import { inLanguage } from '../phrases/refusals';
import { localeOf } from '../store/organisation';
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

interface Input {
  name: string;
  type: string;
  label: string;
  required: boolean;
  pattern?: string;
  isSent: boolean;
  value: unknown;
}

function problemOf({ type, required, pattern = '', value }: Input): string | undefined {
  if (isBlank(value, type)) return required ? 'is required' : undefined;
  return typeof value !== 'string' || matchesPattern(pattern, value) ? undefined : 'is not valid';
}

/**
 * Refuses content without a title or a required field, or with a text that breaks its field's
 * pattern. Skips fields that the author can't fill in. Call it before saving, so that a refused
 * edit changes nothing. Of a published post, only what is sent gets checked.
 */
export function requireComplete({ store, member }: Actor, post: Post, content: ContentInput): void {
  const fields = store.forms.get(post.formId)?.fields ?? [];
  const inputs: Input[] = [
    {
      name: 'title',
      type: 'title',
      label: 'Title',
      required: true,
      isSent: 'title' in content,
      value: content.title ?? post.title,
    },
    ...fields
      .filter((field) => isAuthorAsked(store, post, field, member))
      .map(({ name, type, label, required, validationRegex }) => ({
        name,
        type,
        label: label.post || label.input,
        required,
        pattern: validationRegex,
        isSent: !!content.form?.[name],
        value: (content.form?.[name] ?? post.form[name])?.value,
      })),
  ];
  const errors = inputs
    .filter(({ isSent }) => isSent || post.status !== 'published')
    .flatMap((input) => {
      const problem = problemOf(input);
      if (!problem) return [];
      const message = inLanguage(`${input.label} ${problem}`, localeOf(store, member.language));
      return { type: 'InvalidFormValue', inputName: input.name, message };
    });
  if (!errors.length) return;
  throw failure(errors.map(({ message }) => message).join(', '), 'BAD_USER_INPUT', { errors });
}
