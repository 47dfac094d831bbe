import { graphql } from 'app/vantor/gql/graphql';

export const GET_NEWSLETTER_JOBS = graphql(`
  query GetNewsletterJobs($newsletterId: Int!) {
    getNewsletterJobs(newsletterId: $newsletterId) {
      id
      emails
      status
      scheduledAt
      updatedAt
      htmlBody
      subjectText
    }
  }
`);
