/*
 * The default language as a plain value, not a language object.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_DEFAULT_LANGUAGE = graphql(`
  query GetDefaultLanguage {
    getDefaultLanguage
  }
`);
