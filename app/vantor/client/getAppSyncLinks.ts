import { ApolloLink, ServerError } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { getAuthHeaders } from 'app/_helpers/auth/utils';
import { getMainDomain } from 'lib/session/mainDomain';
import { requestDocument } from 'lib/settings/settingsDocument';
import type { AppSettings } from 'lib/settings/types';
import { defer, retry } from 'rxjs';
import { managedServer } from './managedServer';
import { SocketLink } from './wsLink';

const isKeyRefused = (error: unknown) =>
  ServerError.is(error) && [401, 403].includes(error.statusCode);

export interface ManagedOptions {
  appSettings: AppSettings;
  /** Called when the organisation turns out to have left the managed back end. */
  onLeft?: () => void;
}

/**
 * Links to the managed back end, used instead of the organisation's own server. An organisation may
 * replace its API key at any time: open pages then fetch the new one.
 */
export function getAppSyncLinks({ appSettings, onLeft }: ManagedOptions) {
  const {
    appSyncUri: url = '',
    appSyncApiKey = '',
    useAppSync,
  } = appSettings.graphql_settings ?? {};
  let apiKey = appSyncApiKey;
  let renewal: Promise<void> | undefined;

  async function requestKey() {
    const { app_settings } = await requestDocument(getMainDomain());
    const newest = app_settings?.graphql_settings;
    apiKey = newest?.appSyncApiKey ?? '';
    if (useAppSync && !newest?.useAppSync) onLeft?.();
  }
  const renewKey = () => {
    renewal ??= requestKey()
      // Whatever needs the key fails anyway, and asks again.
      .catch(() => {})
      .finally(() => {
        renewal = undefined;
      });
    return renewal;
  };

  const withKeys = new ApolloLink((operation, forward) => {
    let sentKey = apiKey;
    return defer(() => {
      sentKey = apiKey;
      operation.setContext(({ headers }) => ({
        headers: { ...headers, ...getAuthHeaders(), 'x-api-key': apiKey },
      }));
      return forward(operation);
    }).pipe(
      retry({
        count: 1,
        delay: async (error) => {
          if (isKeyRefused(error) && apiKey === sentKey) await renewKey();
          if (!isKeyRefused(error) || apiKey === sentKey) throw error;
        },
      }),
    );
  });

  const socket = new SocketLink(
    managedServer(url, { currentKey: () => apiKey, renewKeys: () => void renewKey() }),
  );
  const service = ApolloLink.split(
    ({ query }) => isSubscriptionOperation(query),
    socket,
    new BaseHttpLink({ uri: url }),
  );
  return [withKeys, Object.assign(service, { close: () => socket.close() })] as const;
}
