import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetFormQuery, GetFormQueryVariables } from 'app/vantor/gql/generated/operations';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

/** A form, from which posts are made. */
export const GET_FORM: TypedDocumentNode<GetFormQuery, GetFormQueryVariables> = gql`
  query GetForm($formId: Int!) {
    getForm(formId: $formId) {
      ...formDetailsFields
    }
  }
  ${FORM_DETAILS_FIELDS}
`;
