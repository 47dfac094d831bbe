import { ApolloLink } from '@apollo/client';
import type { AppSettings } from 'lib/settings/types';
import { from, mergeMap } from 'rxjs';
import { withHeaders } from './headers';

/**
 * Links to the managed back end, used instead of the organisation's own server. Its code is large
 * and rarely needed, so it is lazy-loaded by the first operation.
 */
export function getAppSyncLinks({ appSettings }: { appSettings: AppSettings }): ApolloLink[] {
  const { appSyncUri: url = '', appSyncApiKey: apiKey = '' } = appSettings.graphql_settings ?? {};
  let service: Promise<ApolloLink> | undefined;
  const load = () => {
    service ??= import('./appSyncService').then(
      ({ createServiceLink }) => createServiceLink(url, apiKey),
      (error) => {
        service = undefined;
        throw error;
      },
    );
    return service;
  };
  return [
    withHeaders({ 'x-api-key': apiKey }),
    new ApolloLink((operation, forward) =>
      from(load()).pipe(mergeMap((link) => link.request(operation, forward))),
    ),
  ];
}
