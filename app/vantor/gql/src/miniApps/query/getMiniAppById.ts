import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** One mini app. */
export const GET_MINI_APP_BY_ID = graphql(
  `
    query GetMiniAppById($input: MiniAppByIdInput!) {
      getMiniAppById(input: $input) {
        ...miniAppFields
      }
    }
  `,
  MINI_APP_FIELDS,
);
