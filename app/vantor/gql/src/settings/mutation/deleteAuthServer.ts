/*
 * Deletes an authentication server by id and returns its deleted flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_AUTH_SERVER = graphql(`
  mutation DeleteAuthServer($authServerId: Int!) {
    deleteAuthServer(authServerId: $authServerId) {
      id
      deleted
    }
  }
`);
