import { graphql } from 'app/vantor/gql/graphql';

/** Summaries of all the organisation's rooms, for administrators. */
export const GET_ALL_ROOMS = graphql(`
  query GetAllRooms($visibility: String) {
    getAllRooms(visibility: $visibility) {
      name
      id
      containsEvents
      membersIds
      showPostsInHomefeed
      homefeedRemovalLocked
      defaultHidePostsFromHomefeed
      iconUrl
      svgIcon {
        backgroundColor
        color
        name
        secondaryColor
        spin
        type
      }
    }
  }
`);
