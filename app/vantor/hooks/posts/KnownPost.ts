import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

type Details = postDetailsFieldsFragment;

/** A file that belongs to a post or a comment. */
export type Attachment = Details['content']['attachments'][number];

/** A post as far as it is known: a list brings less of it than its own screen. */
export interface KnownPost extends Partial<Omit<Details, 'id' | 'content' | 'user'>> {
  id: number;
  content?: Partial<Details['content']>;
  user?: Partial<Details['user']> & Pick<Details['user'], 'id'>;
}
