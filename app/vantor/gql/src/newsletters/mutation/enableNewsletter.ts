import { graphql } from 'app/vantor/gql/graphql';

export const ENABLE_NEWSLETTER = graphql(`
  mutation EnableNewsletter($newsletterId: Int!) {
    enableNewsletter(newsletterId: $newsletterId) {
      id
      status
    }
  }
`);
