import type { GetBadgeDetailsQuery } from 'app/vantor/gql/generated/operations';
import { GET_BADGE_DETAILS } from 'app/vantor/gql/src/badges/query/getBadgeDetails';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

const none: Partial<GetBadgeDetailsQuery['getBadgeDetails']> = {};

/** A badge with its holder count; an empty object until loaded. */
export function useBadgeDetails(variables: { badgeId: number }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_BADGE_DETAILS, { variables });
  return { loading, error, data: data?.getBadgeDetails ?? none, refetch };
}
