/*
 * The suppressed email addresses, each with its emailId and userId.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_SUPPRESSION_EMAIL_LIST = graphql(`
  query GetSuppressionEmailList {
    getSuppressionEmailList {
      emailId
      email
      userId
    }
  }
`);
