/*
 * The languages on offer, each with its code, region and languageMap.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_AVAILABLE_LANGUAGES = graphql(`
  query GetAvailableLanguages {
    getAvailableLanguages {
      id
      code
      language
      region
      languageMap
    }
  }
`);
