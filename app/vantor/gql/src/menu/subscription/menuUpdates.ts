import { graphql } from 'app/vantor/gql/graphql';

/** Emits when a member's menu changes. User id 0 means everybody. */
export const MENU_UPDATES = graphql(`
  subscription MenuUpdates($appId: Int!, $userId: Int) {
    menuUpdates(appId: $appId, userId: $userId) {
      appId
      userId
    }
  }
`);
