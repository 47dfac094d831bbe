import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from '../fragments/groupFields';

export const GET_GROUPS = graphql(
  `
    query GetGroups($input: GroupsInput!) {
      getGroups(input: $input) {
        groups {
          ...groupFields
        }
        cursor {
          page
          hasMore
          lastId
        }
      }
    }
  `,
  GROUP_FIELDS,
);
