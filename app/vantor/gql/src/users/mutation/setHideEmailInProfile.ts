/*
 * Hides an address in the member's profile and returns all addresses with their showInProfile
 * flags.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export const SET_HIDE_EMAIL_IN_PROFILE = graphql(
  `
  mutation SetHideEmailInProfile($input: EmailInput!) {
    setHideEmailInProfile(input: $input) {
      ...memberEmailFields
    }
  }
`,
  MEMBER_EMAIL_FIELDS,
);
