import { graphql } from 'app/vantor/gql/graphql';
import { GROUP_FIELDS } from '../fragments/groupFields';

export const GET_GROUP = graphql(
  `
    query GetGroup($id: Int!) {
      getGroup(id: $id) {
        ...groupFields
      }
    }
  `,
  GROUP_FIELDS,
);
