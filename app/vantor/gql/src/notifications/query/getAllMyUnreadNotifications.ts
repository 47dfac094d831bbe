import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAllMyUnreadNotificationsQuery,
  GetAllMyUnreadNotificationsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** All of the member's unread counts. */
export const GET_ALL_MY_UNREAD_NOTIFICATIONS: TypedDocumentNode<
  GetAllMyUnreadNotificationsQuery,
  GetAllMyUnreadNotificationsQueryVariables
> = gql`
  query GetAllMyUnreadNotifications {
    getAllMyUnreadNotifications
  }
`;
