import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { FormEntries } from './types';

type WithForm = Pick<KnownPost, 'content'> | null | undefined;

/** The values of a post's form. What came as no readable map counts as none. */
export function savedForm(post: WithForm): FormEntries {
  const form = post?.content?.form;
  return typeof form === 'object' && form !== null ? (form as FormEntries) : {};
}

/** What a post holds in one field, or null. */
export const savedValue = (post: WithForm, name: string): unknown =>
  savedForm(post)[name]?.value ?? null;
