import { graphql } from 'app/vantor/gql/graphql';

export const GET_APP_MEMBER_DETAILS_CSV = graphql(`
  query GetAppMemberDetailsCSV($email: String!) {
    getAppMemberDetailsCSV(email: $email)
  }
`);
