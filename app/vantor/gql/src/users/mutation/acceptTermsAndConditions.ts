import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AcceptTermsAndConditionsMutation,
  AcceptTermsAndConditionsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Accepts the organisation's terms for the signed-in member. */
export const ACCEPT_TERMS_AND_CONDITIONS: TypedDocumentNode<
  AcceptTermsAndConditionsMutation,
  AcceptTermsAndConditionsMutationVariables
> = gql`
  mutation AcceptTermsAndConditions {
    acceptTermsAndConditions {
      id
      termsAndConditionsAccepted
    }
  }
`;
