/*
 * Deletes one of a member's email addresses and returns the member with the addresses that are
 * left.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export const DELETE_EMAIL = graphql(
  `
  mutation DeleteEmail($input: EmailInput!) {
    deleteEmail(input: $input) {
      ...memberEmailFields
    }
  }
`,
  MEMBER_EMAIL_FIELDS,
);
