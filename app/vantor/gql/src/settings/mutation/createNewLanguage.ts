/*
 * Adds a language; the result is a plain value without subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const CREATE_NEW_LANGUAGE = graphql(`
  mutation CreateNewLanguage($input: CreateNewLanguageInput!) {
    createNewLanguage(input: $input)
  }
`);
