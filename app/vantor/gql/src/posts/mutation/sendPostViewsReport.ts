/*
 * Requests a report of a post's views; the result has no fields to select.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_POST_VIEWS_REPORT = graphql(`
  mutation SendPostViewsReport($input: SendPostReportInput!) {
    sendPostViewsReport(input: $input)
  }
`);
