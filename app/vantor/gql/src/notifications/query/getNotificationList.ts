import { graphql } from 'app/vantor/gql/graphql';
import { NOTIFICATION_LIST_FIELDS } from '../fragments/notificationListFields';

/** A page of the member's inbox. */
export const GET_NOTIFICATION_LIST = graphql(
  `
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
  `,
  NOTIFICATION_LIST_FIELDS,
);
