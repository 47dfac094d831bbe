import { graphql } from 'app/vantor/gql/graphql';

/** The accounts that the signed-in member may switch to. */
export const GET_MANAGERS = graphql(`
  query GetManagers {
    getManagers {
      id
      avatarSrc
      displayName
      adminLevel
    }
  }
`);
