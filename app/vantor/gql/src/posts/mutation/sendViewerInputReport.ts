/*
 * Requests a report of viewers' input, with the same input type as `SEND_POST_VIEWS_REPORT`.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SEND_VIEWER_INPUT_REPORT = graphql(`
  mutation SendViewerInputReport($input: SendPostReportInput!) {
    sendViewerInputReport(input: $input)
  }
`);
