import { useQuery } from '@apollo/client/react';
import type { GetClientSettingsQuery } from 'app/vantor/gql/generated/operations';
import { GET_USER_CLIENT_SETTING } from 'app/vantor/gql/src/users/query/getUserClientSetting';

type UserClientSettings = GetClientSettingsQuery['getUserClientSettings'];

const none: Partial<UserClientSettings> = {};

/** What the app keeps for a member, the signed-in one unless told; an empty record until that is known. */
export function useUserClientSettings({ userId }: { userId?: number } = {}) {
  const variables = userId === undefined ? {} : { userId };
  const { loading, error, data } = useQuery(GET_USER_CLIENT_SETTING, { variables });
  return { loading, error, data: data?.getUserClientSettings ?? none };
}
