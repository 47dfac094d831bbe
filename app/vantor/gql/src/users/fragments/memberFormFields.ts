/*
 * A member's custom profile form values, without the full profile.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const MEMBER_FORM_FIELDS = graphql(`
  fragment memberFormFields on User {
    id
    customFormFields
  }
`);
