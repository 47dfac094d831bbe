import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetNotificationListQuery,
  GetNotificationListQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { NOTIFICATION_LIST_FIELDS } from '../fragments/notificationListFields';

/** A page of the member's inbox. */
export const GET_NOTIFICATION_LIST: TypedDocumentNode<
  GetNotificationListQuery,
  GetNotificationListQueryVariables
> = gql`
  query GetNotificationList($input: GetListInput!) {
    getNotificationList(input: $input) {
      notificationList {
        ...notificationListFields
      }
      cursor {
        page
        lastId
        hasMore
      }
      hasUnread
    }
  }
  ${NOTIFICATION_LIST_FIELDS}
`;
