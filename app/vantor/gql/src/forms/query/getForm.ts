import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

/** A form, from which posts are made. */
export const GET_FORM = graphql(
  `
    query GetForm($formId: Int!) {
      getForm(formId: $formId) {
        ...formDetailsFields
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
