import type { postListFieldsFragment } from 'app/vantor/gql/generated/operations';
import type { ListedPost } from 'app/vantor/hooks/posts/ListedPost';

type RoomRow = NonNullable<postListFieldsFragment['room']>;

type UserRow = postListFieldsFragment['user'] & {
  alias?: string | null;
  email?: string | null;
  external?: boolean | null;
  disabled?: boolean | null;
};

/** The fields of a result, by the kind of row that shows it. */
export interface SearchResultRows {
  post: ListedPost;
  user: UserRow;
  room: RoomRow;
}

/** A result of the advanced search. Results of different kinds may share an id. */
export interface SearchResult {
  id: number;
  typeSpecificProps?: { listItemType?: string } | null;
}

const kindOf = ({ typeSpecificProps }: SearchResult) => typeSpecificProps?.listItemType || 'post';

export const isResultOfKind = <Kind extends keyof SearchResultRows>(
  result: SearchResult,
  kind: Kind,
): result is SearchResult & SearchResultRows[Kind] => kindOf(result) === kind;

export const searchResultKey = (result: SearchResult) => `${kindOf(result)}-${result.id}`;
