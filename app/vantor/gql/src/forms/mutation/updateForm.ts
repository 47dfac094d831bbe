import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

export const UPDATE_FORM = graphql(
  `
    mutation UpdateForm($input: UpdateFormInput!) {
      updateForm(input: $input) {
        ...formDetailsFields
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
