import { gql } from '@apollo/client';

/** An entry of the inbox. */
export const NOTIFICATION_LIST_FIELDS = gql`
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
`;
