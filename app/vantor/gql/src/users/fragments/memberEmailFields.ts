/*
 * A member's addresses, shared by the mutations that change them.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const MEMBER_EMAIL_FIELDS = graphql(`
  fragment memberEmailFields on User {
    id
    email
    emails {
      id
      address
      valid
      primary
      showInProfile
    }
  }
`);
