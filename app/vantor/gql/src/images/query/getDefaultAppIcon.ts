import { graphql } from 'app/vantor/gql/graphql';

export const GET_DEFAULT_APP_ICON = graphql(`
  query GetDefaultAppIcon {
    getDefaultAppIcon
  }
`);
