import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** The same post with another value in one field. The post itself is shared, so it stays as it is. */
export function withFormEntry(
  post: postDetailsFieldsFragment,
  name: string,
  value: unknown,
): postDetailsFieldsFragment {
  const form = { ...(post.content.form as object | null), [name]: { name, value } };
  return { ...post, content: { ...post.content, form } };
}
