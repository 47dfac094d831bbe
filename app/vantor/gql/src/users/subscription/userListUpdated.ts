import { graphql } from 'app/vantor/gql/graphql';

export const USER_LIST_UPDATED = graphql(`
  subscription UserListUpdated($appId: Int!, $roomId: Int!) {
    userListUpdated(appId: $appId, roomId: $roomId)
  }
`);
