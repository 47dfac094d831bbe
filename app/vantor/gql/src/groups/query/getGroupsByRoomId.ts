import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from 'app/vantor/gql/src/groups/fragments/groupFields';

export const GET_GROUPS_BY_ROOM_ID = graphql(
  `
    query GetGroupsByRoomId($input: GroupsByRoomInput!) {
      getGroupsByRoomId(input: $input) {
        groups {
          ...groupFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  GROUP_FIELDS,
);
