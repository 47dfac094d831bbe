import { graphql } from 'app/vantor/gql/graphql';

/** Which elements of the screens are hidden from whom. */
export const GET_SHOW_HIDE_SETTINGS = graphql(`
  query GetShowHideSettings {
    getShowHideSettings {
      id
      settings
    }
  }
`);
