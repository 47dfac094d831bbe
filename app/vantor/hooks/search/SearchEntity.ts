import type { SearchEntityType } from 'app/types';

/** What pickers show and choose: something that the server found, or an entry that a screen made itself. */
export interface SearchEntity {
  __typename?: 'SearchEntity';
  /** The kind and its key, as in "user-12". The same thing has the same id wherever it comes from. */
  id: string;
  type?: SearchEntityType | null;
  label: string;
  /** The kind's own data. */
  typeSpecificProps?: Readonly<Record<string, unknown>> | null;
}
