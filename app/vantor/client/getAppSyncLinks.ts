import { ApolloLink, ServerError } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { afterFirstList } from 'app/_helpers/firstList';
import { getMainDomain } from 'lib/session/mainDomain';
import { requestDocument } from 'lib/settings/settingsDocument';
import type { AppSettings } from 'lib/settings/types';
import { defer, from, mergeMap, retry } from 'rxjs';
import { withHeaders } from './headers';

const KEY_HEADER = 'x-api-key';

/**
 * Links to the managed back end, used instead of the organisation's own server. Only subscriptions
 * need the service's own code, which is large and loads after the first list.
 */
export function getAppSyncLinks({ appSettings }: { appSettings: AppSettings }): ApolloLink[] {
  const { appSyncUri: url = '', appSyncApiKey = '' } = appSettings.graphql_settings ?? {};
  let apiKey = appSyncApiKey;

  const addKey = (operation: ApolloLink.Operation) =>
    operation.setContext(({ headers }) => ({ headers: { ...headers, [KEY_HEADER]: apiKey } }));

  /** After a refusal: gives the operation the newest key, and returns whether it had another one. */
  async function renewKey(operation: ApolloLink.Operation) {
    const { app_settings } = await requestDocument(getMainDomain());
    apiKey = app_settings?.graphql_settings?.appSyncApiKey ?? '';
    const isNew = operation.getContext().headers?.[KEY_HEADER] !== apiKey;
    addKey(operation);
    return isNew;
  }

  const withKey = new ApolloLink((operation, forward) => {
    addKey(operation);
    return defer(() => forward(operation)).pipe(
      retry({
        count: 1,
        delay: async (error) => {
          if (!ServerError.is(error) || !(await renewKey(operation))) throw error;
        },
      }),
    );
  });

  let service: Promise<ApolloLink> | undefined;
  const load = () => {
    service ??= afterFirstList()
      .then(() => import('./appSyncService'))
      .then(
        ({ createServiceLink }) => createServiceLink(url, () => apiKey, renewKey),
        (error) => {
          service = undefined;
          throw error;
        },
      );
    return service;
  };
  const subscriptions = new ApolloLink((operation, forward) =>
    from(load()).pipe(mergeMap((link) => link.request(operation, forward))),
  );

  return [
    withHeaders(),
    withKey,
    ApolloLink.split(
      ({ query }) => isSubscriptionOperation(query),
      subscriptions,
      new BaseHttpLink({ uri: url }),
    ),
  ];
}
