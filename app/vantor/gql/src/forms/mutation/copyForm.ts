import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

export const COPY_FORM = graphql(
  `
    mutation CopyForm($input: CopyFormInput!) {
      copyForm(input: $input) {
        ...formDetailsFields
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
