import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

export const DELETE_FORM = graphql(
  `
    mutation DeleteForm($input: DeleteFormInput!) {
      deleteForm(input: $input) {
        ...formDetailsFields
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
