import { graphql } from 'app/vantor/gql/graphql';
import { NEWSLETTER_DETAILS_FIELDS } from '../fragments/newsletterDetailsFields';

export const GET_ALL_NEWSLETTERS = graphql(
  `
    query GetAllNewsletters {
      getAllNewsletters {
        ...newsletterDetailsFields
      }
    }
  `,
  NEWSLETTER_DETAILS_FIELDS,
);
