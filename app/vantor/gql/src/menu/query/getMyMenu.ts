import { graphql } from 'app/vantor/gql/graphql';

/** The member's menu, as one JSON value. */
export const GET_MY_MENU = graphql(`
  query GetMyMenu {
    getMyMenu
  }
`);
