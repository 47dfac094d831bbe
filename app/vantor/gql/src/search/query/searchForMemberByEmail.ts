/*
 * Looks up a member by email address and returns just the id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEARCH_FOR_MEMBER_BY_EMAIL = graphql(`
  query SearchForMemberByEmail($email: String!) {
    searchForMemberByEmail(email: $email) {
      id
    }
  }
`);
