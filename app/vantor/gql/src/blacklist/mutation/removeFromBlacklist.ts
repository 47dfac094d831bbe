/*
 * Removes a blacklist entry by its id, not its text.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const REMOVE_FROM_BLACKLIST = graphql(`
  mutation RemoveFromBlacklist($id: Int!) {
    removeFromBlacklist(id: $id) {
      id
      deleted
    }
  }
`);
