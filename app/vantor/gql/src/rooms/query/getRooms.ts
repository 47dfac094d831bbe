import { graphql } from 'app/vantor/gql/graphql';

/** Summaries of the member's rooms. */
export const GET_ROOMS = graphql(`
  query GetRooms($visibility: String) {
    getRooms(visibility: $visibility) {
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
