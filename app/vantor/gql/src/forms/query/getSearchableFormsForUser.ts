import { graphql } from 'app/vantor/gql/graphql';

export const GET_SEARCHABLE_FORMS_FOR_USER = graphql(`
  query GetSearchableFormsForUser {
    getSearchableFormsForUser {
      id
      name
      type
    }
  }
`);
