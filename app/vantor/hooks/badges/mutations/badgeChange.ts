import type { ApolloCache } from '@apollo/client';
import type { CreateBadgeInput } from 'app/vantor/gql/generated/operations';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

/** A badge as its editor hands it over. */
export type BadgeSettings = CreateBadgeInput;

/** Makes the server's input of a badge: one with an image has no drawn icon, not even an empty one. */
export function useBadgeInput() {
  const { stringifyJSON } = useStringifyJSON();
  return ({ svgIcon, meta, ...badge }: BadgeSettings): CreateBadgeInput => ({
    ...badge,
    ...(svgIcon && { svgIcon }),
    meta: stringifyJSON(meta),
  });
}

/** Some badges are held by attribute, so that a change can reach anybody: profiles are asked for again. */
export const afterBadgeChange = {
  refetchQueries: [{ query: GET_ALL_BADGES }, { query: GET_USER }],
  update: (cache: ApolloCache) =>
    void cache.evict({ id: 'ROOT_QUERY', fieldName: 'getMemberProfile' }),
};
