import { graphql } from 'app/vantor/gql/graphql';

export const GET_GROUP_REPORT = graphql(`
  query GetGroupReport($input: GroupReportInput!) {
    getGroupReport(input: $input)
  }
`);
