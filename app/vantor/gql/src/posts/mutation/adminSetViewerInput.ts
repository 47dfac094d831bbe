/*
 * Sets a viewer's input as an admin. Unlike `SET_VIEWER_INPUT`, it returns no post.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADMIN_SET_VIEWER_INPUT = graphql(`
  mutation AdminSetViewerInput($input: AdminSetViewerInputInput!) {
    adminSetViewerInput(input: $input)
  }
`);
