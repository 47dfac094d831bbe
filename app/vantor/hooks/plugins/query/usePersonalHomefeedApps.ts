import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPersonalHomefeedAppsQuery } from 'app/vantor/gql/generated/operations';
import { GET_PERSONAL_HOMEFEED_APPS } from 'app/vantor/gql/src/plugins/query/getPersonalHomefeedApps';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** A reference to a menu link. Older lists refer to a room by its own id. */
export interface AppLinkEntry {
  t: 'link' | 'room';
  id: string | number;
  /** The member can't remove it. */
  locked?: boolean;
  /** In an administrator's list: members can't remove it. Defaults to true. */
  adminLocked?: boolean;
}

type Stored = GetPersonalHomefeedAppsQuery['getPersonalHomefeedApps'][number];
export type PersonalHomefeedApps = Stored & { typeSpecificProps?: AppLinkEntry[] | null };

const none: PersonalHomefeedApps[] = [];

/** The links above the home feed as the member has arranged them, one entry per plugin. */
export function usePersonalHomefeedApps({
  fetchPolicy = 'cache-first',
}: {
  fetchPolicy?: WatchQueryFetchPolicy;
}) {
  const { loading, error, data, refetch } = useQuery(GET_PERSONAL_HOMEFEED_APPS, { fetchPolicy });
  const plugins = data?.getPersonalHomefeedApps as PersonalHomefeedApps[] | undefined;
  return { loading, error, data: plugins ?? none, refetch };
}

/** Returns a function that fetches one plugin's links as the server has them now. */
export function useFetchPersonalHomefeedApps() {
  const fetchAll = useFetchLatest(GET_PERSONAL_HOMEFEED_APPS);
  return async (pluginId: number) => {
    const plugins = (await fetchAll({}))?.getPersonalHomefeedApps;
    return plugins?.find(({ id }) => id === pluginId) as PersonalHomefeedApps | undefined;
  };
}
