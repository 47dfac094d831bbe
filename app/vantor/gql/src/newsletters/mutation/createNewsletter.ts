import { graphql } from 'app/vantor/gql/graphql';
import { NEWSLETTER_DETAILS_FIELDS } from '../fragments/newsletterDetailsFields';

export const CREATE_NEWSLETTER = graphql(
  `
    mutation CreateNewsletter($input: CreateNewsletterInput!) {
      createNewsletter(input: $input) {
        ...newsletterDetailsFields
      }
    }
  `,
  NEWSLETTER_DETAILS_FIELDS,
);
