import { graphql } from 'app/vantor/gql/graphql';

/** The templates for creating a room. */
export const GET_ROOM_TEMPLATES = graphql(`
  query GetRoomTemplates {
    getRoomTemplates {
      name
      description
      options {
        doNotAllowLeaving
        doNotHideFromHomefeed
        subscribeAllMembers
        roomSort
        onlyOwnersPost
        prohibitComments
        requestRoom
        wiki
        hidePostsFromHomefeed
        autoArchive {
          isActive
          daysAfter
        }
      }
      folders {
        name
        form {
          id
          type
        }
      }
    }
  }
`);
