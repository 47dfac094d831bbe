import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** Returns a copy of the post with one form field changed. Cached posts must not be mutated. */
export function withFormEntry(
  post: postDetailsFieldsFragment,
  name: string,
  value: unknown,
): postDetailsFieldsFragment {
  const form = { ...(post.content.form as object | null), [name]: { name, value } };
  return { ...post, content: { ...post.content, form } };
}
