/*
 * Adds an email address to a member and returns the member's full address list, not just the
 * addition.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export const ADD_NEW_EMAIL = graphql(
  `
  mutation AddNewEmail($input: EmailInput!) {
    addNewEmail(input: $input) {
      ...memberEmailFields
    }
  }
`,
  MEMBER_EMAIL_FIELDS,
);
