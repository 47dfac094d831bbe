/*
 * Adds a text to the blacklist and returns its entry.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_TO_BLACKLIST = graphql(`
  mutation AddToBlacklist($text: String!) {
    addToBlacklist(text: $text) {
      id
      text
      type
      deleted
    }
  }
`);
