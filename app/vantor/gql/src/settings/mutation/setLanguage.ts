/*
 * Sets the language by its code, not by its numeric id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_LANGUAGE = graphql(`
  mutation SetLanguage($code: String!) {
    setLanguage(code: $code)
  }
`);
