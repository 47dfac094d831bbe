import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

/** All forms of the organisation. */
export const GET_FORMS = graphql(
  `
    query GetForms {
      getForms {
        ...formDetailsFields
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
