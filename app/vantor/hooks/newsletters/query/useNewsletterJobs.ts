import type { GetNewsletterJobsQuery } from 'app/vantor/gql/generated/operations';
import { GET_NEWSLETTER_JOBS } from 'app/vantor/gql/src/newsletters/query/getNewsletterJobs';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type NewsletterJob = GetNewsletterJobsQuery['getNewsletterJobs'][number];

const none: NewsletterJob[] = [];

/** The sendings of a newsletter: planned, running and past. */
export function useNewsletterJobs({ newsletterId }: { newsletterId: number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_NEWSLETTER_JOBS, {
    variables: { newsletterId },
  });
  return { loading, error, data: data?.getNewsletterJobs ?? none, refetch };
}
