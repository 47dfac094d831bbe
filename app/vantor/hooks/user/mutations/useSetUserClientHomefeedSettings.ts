import type { HomefeedListType } from 'app/types/generated/schemaEnums';
import { setting } from 'app/vantor/client/queueLink';
import { SET_USER_CLIENT_HOMEFEED_SETTINGS } from 'app/vantor/gql/src/users/mutation/setUserClientHomefeedSettings';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets the list that the home screen opens with. */
export function useSetUserClientHomefeedSettings({ userId }: { userId: number }) {
  const [setUserClientHomefeedSettings, state] = useAction(
    SET_USER_CLIENT_HOMEFEED_SETTINGS,
    (homefeedList: HomefeedListType) => ({
      variables: { input: { userId, homefeedList } },
      context: setting(`clientSettings:${userId}`),
    }),
  );
  return { setUserClientHomefeedSettings, ...state };
}
