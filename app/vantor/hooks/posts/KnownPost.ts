import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';
import type { PostProps } from './ListedPost';

type Details = postDetailsFieldsFragment;

/** A file that belongs to a post or a comment. */
export type Attachment = Details['content']['attachments'][number];

/** A possibly partial post: list queries return fewer fields than the detail query. */
export interface KnownPost extends Partial<Omit<Details, 'id' | 'content' | 'user'>> {
  id: number;
  content?: Partial<Details['content']>;
  user?: Partial<Details['user']> & Pick<Details['user'], 'id'>;
}

export interface Mention {
  user_id: number;
  alias: string;
}

/** The members whom a post mentions. */
export function mentionsOf(post: KnownPost | null): Mention[] {
  const mentions = post?.content?.mentions;
  return Array.isArray(mentions) ? mentions : [];
}

/** Whether a post is still a draft: neither published, scheduled nor deleted. */
export const isDraft = (post: KnownPost | null | undefined) =>
  Boolean(post?.draft && !post.deleted);

/** What a post's type adds to it. */
export const propsOf = (post: KnownPost | null | undefined) =>
  (post?.typeSpecificProps ?? {}) as PostProps;
