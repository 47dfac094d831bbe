import { graphql } from 'app/vantor/gql/graphql';

/** All of the member's unread counts. */
export const GET_ALL_MY_UNREAD_NOTIFICATIONS = graphql(`
  query GetAllMyUnreadNotifications {
    getAllMyUnreadNotifications
  }
`);
