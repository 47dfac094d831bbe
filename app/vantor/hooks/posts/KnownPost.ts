import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

type Details = postDetailsFieldsFragment;

/** A file that belongs to a post or a comment. */
export type Attachment = Details['content']['attachments'][number];

/** A possibly partial post: list queries return fewer fields than the detail query. */
export interface KnownPost extends Partial<Omit<Details, 'id' | 'content' | 'user'>> {
  id: number;
  content?: Partial<Details['content']>;
  user?: Partial<Details['user']> & Pick<Details['user'], 'id'>;
}
