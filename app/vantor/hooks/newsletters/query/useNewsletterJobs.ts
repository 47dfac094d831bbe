import { useQuery } from '@apollo/client/react';
import type { GetNewsletterJobsQuery } from 'app/vantor/gql/generated/operations';
import { GET_NEWSLETTER_JOBS } from 'app/vantor/gql/src/newsletters/query/getNewsletterJobs';

export type NewsletterJob = GetNewsletterJobsQuery['getNewsletterJobs'][number];

const none: NewsletterJob[] = [];

/** The sendings of a newsletter: planned, running and past. */
export function useNewsletterJobs({ newsletterId }: { newsletterId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_NEWSLETTER_JOBS, {
    variables: { newsletterId },
  });
  return { loading, error, data: data?.getNewsletterJobs ?? none, refetch };
}
