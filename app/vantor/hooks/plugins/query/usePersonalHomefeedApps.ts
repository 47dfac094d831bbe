import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPersonalHomefeedAppsQuery } from 'app/vantor/gql/generated/operations';
import { GET_PERSONAL_HOMEFEED_APPS } from 'app/vantor/gql/src/plugins/query/getPersonalHomefeedApps';

const none: GetPersonalHomefeedAppsQuery['getPersonalHomefeedApps'] = [];

/** The links above the home feed as the member has arranged them, one entry per plugin. */
export function usePersonalHomefeedApps({
  fetchPolicy = 'cache-first',
}: {
  fetchPolicy?: WatchQueryFetchPolicy;
}) {
  const { loading, error, data, refetch } = useQuery(GET_PERSONAL_HOMEFEED_APPS, { fetchPolicy });
  return { loading, error, data: data?.getPersonalHomefeedApps ?? none, refetch };
}
