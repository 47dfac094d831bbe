import type { ApolloCache } from '@apollo/client';
import type { CreateBadgeInput } from 'app/vantor/gql/generated/operations';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query/getAllBadges';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** The values that the badge editor submits. */
export type BadgeSettings = CreateBadgeInput;

/** Builds the mutation input. A badge with an image must omit `svgIcon`, not send it empty. */
export function useBadgeInput() {
  const { stringifyJSON } = useStringifyJSON();
  return ({ svgIcon, meta, ...badge }: BadgeSettings): CreateBadgeInput => ({
    ...badge,
    ...(svgIcon && { svgIcon }),
    meta: stringifyJSON(meta),
  });
}

/** The queue of what changes who holds a badge: a repeated removal must not undo a later award. */
export const awardsOf = (badgeId: number) => `badge:${badgeId}`;

export const forgetProfiles = (cache: ApolloCache) =>
  void cache.evict({ id: 'ROOT_QUERY', fieldName: 'getMemberProfile' });

/** Anyone may have gained or lost the badge, so all profiles are fetched again. */
export const afterBadgeChange = {
  refetchQueries: [{ query: GET_ALL_BADGES }, { query: GET_USER }],
  update: forgetProfiles,
};
