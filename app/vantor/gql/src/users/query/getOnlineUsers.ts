import { graphql } from 'app/vantor/gql/graphql';

/** The members who are online when the app starts. */
export const GET_ONLINE_USERS = graphql(`
  query getOnlineUsers {
    getOnlineUsers {
      id
    }
  }
`);
