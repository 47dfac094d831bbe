/*
 * Loads client settings through `useQuery` and hands its `loading` to `useIsOverdue`. Callers must
 * expect missing fields, since an empty object stands in until data arrives.
 */
import type { GetClientSettingsQuery } from 'app/vantor/gql/generated/operations';
import { GET_USER_CLIENT_SETTING } from 'app/vantor/gql/src/users/query/getUserClientSetting';
import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';
import { useQuery } from 'app/vantor/polyfill/useQuery';

type UserClientSettings = GetClientSettingsQuery['getUserClientSettings'];

/**
 * One shared object, so that the fallback keeps its identity between renders.
 */
const none: Partial<UserClientSettings> = {};

/** A member's client settings (by default the signed-in member's); empty until loaded. */
export function useUserClientSettings({ userId }: { userId?: number } = {}) {
  // Without an id, the `userId` key is left out altogether.
  const variables = userId === undefined ? {} : { userId };
  const { loading, error, data } = useQuery(GET_USER_CLIENT_SETTING, { variables });
  const isOverdue = useIsOverdue('GetClientSettings', loading);
  return { loading, isOverdue, error, data: data?.getUserClientSettings ?? none };
}
