import { graphql } from 'app/vantor/gql/graphql';

/** Reports a post, a comment or a profile. */
export const CREATE_UGC_REPORT = graphql(`
  mutation CreateUGCReport($input: ReportDetailsInput!) {
    createUGCReport(input: $input)
  }
`);
