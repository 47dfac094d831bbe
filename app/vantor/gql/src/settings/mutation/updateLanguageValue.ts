/*
 * Changes a value of a language; returns no updated language map.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const UPDATE_LANGUAGE_VALUE = graphql(`
  mutation UpdateLanguageValue($input: UpdateLanguageValueInput!) {
    updateLanguageValue(input: $input)
  }
`);
