/*
 * Takes addresses off the email suppression list, returning emailId, email and userId.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_SUPPRESSION_EMAIL_LIST = graphql(`
  mutation DeleteSuppressionEmailList($input: RemoveSuppressionInput!) {
    deleteSuppressionEmailList(input: $input) {
      emailId
      email
      userId
    }
  }
`);
