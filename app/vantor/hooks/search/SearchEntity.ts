import type { SearchEntityType } from 'app/types';

/** An option in a picker: a search result from the server, or one built on the client. */
export interface SearchEntity {
  __typename?: 'SearchEntity';
  /** Type and key, as in "user-12". The same whether the server or the client built the entity. */
  id: string;
  type?: SearchEntityType | null;
  label: string;
  /** Data specific to the entity's type. */
  typeSpecificProps?: Readonly<Record<string, unknown>> | null;
}
