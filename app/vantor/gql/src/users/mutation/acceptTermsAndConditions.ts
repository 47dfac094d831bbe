import { graphql } from 'app/vantor/gql/graphql';

/** Accepts the organisation's terms for the signed-in member. */
export const ACCEPT_TERMS_AND_CONDITIONS = graphql(`
  mutation AcceptTermsAndConditions {
    acceptTermsAndConditions {
      id
      termsAndConditionsAccepted
    }
  }
`);
