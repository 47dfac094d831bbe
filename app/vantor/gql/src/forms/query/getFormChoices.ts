import { graphql } from 'app/vantor/gql/graphql';

/** What it takes to choose among all forms. Their fields are many times as much. */
export const GET_FORM_CHOICES = graphql(`
  query GetFormChoices {
    getForms {
      id
      name
      type
      canCreateFolder
      searchable
    }
  }
`);
