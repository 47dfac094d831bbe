import { graphql } from 'app/vantor/gql/graphql';
import { NEWSLETTER_DETAILS_FIELDS } from '../fragments/newsletterDetailsFields';

export const UPDATE_NEWSLETTER = graphql(
  `
    mutation UpdateNewsletter($input: UpdateNewsletterInput!) {
      updateNewsletter(input: $input) {
        ...newsletterDetailsFields
      }
    }
  `,
  NEWSLETTER_DETAILS_FIELDS,
);
