import type { GetAllBadgesQuery } from 'app/vantor/gql/generated/operations';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query/getAllBadges';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

/** The colour around a holder's picture, and who has the badge without being awarded it. */
export interface BadgeMeta {
  profileHighlight?: boolean;
  profileHighlightColor?: string;
  attributeName?: string;
  attributeValue?: string;
}

export interface Badge extends Omit<GetAllBadgesQuery['getAllBadges'][number], 'meta'> {
  meta?: BadgeMeta | null;
}

const none: Badge[] = [];

/** All of the organisation's badges; empty until loaded. */
export function useAllBadges() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_ALL_BADGES);
  return { loading, error, data: (data?.getAllBadges as Badge[] | undefined) ?? none, refetch };
}

/** Returns a function that fetches one badge as it is now. */
export function useFetchBadge() {
  const fetchAll = useFetchLatest(GET_ALL_BADGES);
  return async (badgeId: number) => {
    const badges = (await fetchAll({}))?.getAllBadges as Badge[] | undefined;
    return badges?.find(({ id }) => id === badgeId);
  };
}
