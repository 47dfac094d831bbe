import { graphql } from 'app/vantor/gql/graphql';

export const DISABLE_NEWSLETTER = graphql(`
  mutation DisableNewsletter($newsletterId: Int!) {
    disableNewsletter(newsletterId: $newsletterId) {
      id
      status
    }
  }
`);
