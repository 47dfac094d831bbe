/*
 * Copies permissions between users as the input describes, returning no subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const COPY_USER_PERMISSIONS = graphql(`
  mutation CopyUserPermissions($input: CopyUserPermissionsInput!) {
    copyUserPermissions(input: $input)
  }
`);
