import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_ACCOUNT_FIELDS } from '../fragments/miniAppAccountFields';

/** The cloud accounts that host mini apps. */
export const GET_MINI_APP_ACCOUNTS = graphql(
  `
    query GetMiniAppAccounts($cursor: CursorInput) {
      getMiniAppAccounts(cursor: $cursor) {
        accounts {
          ...miniAppAccountFields
        }
        cursor {
          page
          lastId
          hasMore
        }
      }
    }
  `,
  MINI_APP_ACCOUNT_FIELDS,
);
