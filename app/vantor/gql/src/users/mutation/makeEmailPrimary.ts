/*
 * Makes an address the member's primary one; returns every address, since the primary flag can
 * change on two.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export const MAKE_EMAIL_PRIMARY = graphql(
  `
  mutation MakeEmailPrimary($input: EmailInput!) {
    makeEmailPrimary(input: $input) {
      ...memberEmailFields
    }
  }
`,
  MEMBER_EMAIL_FIELDS,
);
