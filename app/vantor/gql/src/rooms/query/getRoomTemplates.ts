import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetRoomTemplatesQuery,
  GetRoomTemplatesQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The templates for creating a room. */
export const GET_ROOM_TEMPLATES: TypedDocumentNode<
  GetRoomTemplatesQuery,
  GetRoomTemplatesQueryVariables
> = gql`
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
`;
