import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

export const GET_GROUP_ROOMS = graphql(
  `
    query GetGroupRooms($input: GroupSearchInput!) {
      getGroupRooms(input: $input) {
        rooms {
          id
          name
          iconUrl
          svgIcon {
            ...svgIconFields
          }
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  SVG_ICON_FIELDS,
);
