import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { FormEntries } from './types';

type WithForm = Pick<KnownPost, 'content'> | null | undefined;

/** A post's form values; empty if `form` is missing or not an object. */
export function savedForm(post: WithForm): FormEntries {
  const form = post?.content?.form;
  return typeof form === 'object' && form !== null ? (form as FormEntries) : {};
}

/** A post's value for one field, or null. */
export const savedValue = (post: WithForm, name: string): unknown =>
  savedForm(post)[name]?.value ?? null;
