import { graphql } from 'app/vantor/gql/graphql';

export const GET_GROUP_ROOMS = graphql(`
  query GetGroupRooms($input: GroupSearchInput!) {
    getGroupRooms(input: $input) {
      rooms {
        id
        name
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
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
