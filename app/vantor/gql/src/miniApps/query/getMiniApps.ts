import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** The mini apps of a cloud account. */
export const GET_MINI_APPS = graphql(
  `
    query GetMiniApps($input: MiniAppInput!) {
      getMiniApps(input: $input) {
        apps {
          ...miniAppFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  MINI_APP_FIELDS,
);
