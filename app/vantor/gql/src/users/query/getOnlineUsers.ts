import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  getOnlineUsersQuery,
  getOnlineUsersQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The members who are online when the app starts. */
export const GET_ONLINE_USERS: TypedDocumentNode<
  getOnlineUsersQuery,
  getOnlineUsersQueryVariables
> = gql`
  query getOnlineUsers {
    getOnlineUsers {
      id
    }
  }
`;
