import { graphql } from 'app/vantor/gql/graphql';

/** An entry of the inbox. */
export const NOTIFICATION_LIST_FIELDS = graphql(`
  fragment notificationListFields on Notification {
    id
    title
    room {
      id
      name
    }
    folder {
      name
    }
    user {
      id
      avatarSrc
      displayName
    }
    type
    thumbnailUrl
    read
    reason
    timestamp
    message
  }
`);
