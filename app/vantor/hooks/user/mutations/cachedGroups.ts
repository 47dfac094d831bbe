import type { ApolloCache } from '@apollo/client';
import { MEMBER_GROUP_FIELDS } from 'app/vantor/gql/src/users/fragments/memberGroupFields';

/** A member's groups as they are shown, pending changes included. */
export const cachedGroups = (cache: ApolloCache, id: number) =>
  cache.readFragment({
    id: cache.identify({ __typename: 'User', id }),
    fragment: MEMBER_GROUP_FIELDS,
    optimistic: true,
  });
