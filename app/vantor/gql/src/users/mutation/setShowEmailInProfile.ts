/*
 * Shows an address in the member's profile; takes the same input as hiding and returns the same
 * fields.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export const SET_SHOW_EMAIL_IN_PROFILE = graphql(
  `
  mutation SetShowEmailInProfile($input: EmailInput!) {
    setShowEmailInProfile(input: $input) {
      ...memberEmailFields
    }
  }
`,
  MEMBER_EMAIL_FIELDS,
);
