import { useQuery } from '@apollo/client/react';
import type { GetAllBadgesQuery } from 'app/vantor/gql/generated/operations';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query';

const none: GetAllBadgesQuery['getAllBadges'] = [];

/** All of the organisation's badges; empty until loaded. */
export function useAllBadges() {
  const { loading, error, data } = useQuery(GET_ALL_BADGES);
  return { loading, error, data: data?.getAllBadges ?? none };
}
