import { ApolloLink } from '@apollo/client';
import type { AppSettings } from 'lib/settings/types';
import { from, mergeMap } from 'rxjs';
import { withHeaders } from './headers';

/**
 * The way to the managed service, which takes the place of the organisation's own server. Its code is
 * heavy and few need it, so the first operation fetches it.
 */
export function getAppSyncLinks({ appSettings }: { appSettings: AppSettings }): ApolloLink[] {
  const { appSyncUri: url = '', appSyncApiKey: apiKey = '' } = appSettings.graphql_settings ?? {};
  let service: Promise<ApolloLink> | undefined;
  const load = () => {
    service ??= import('./appSyncService').then(({ createServiceLink }) =>
      createServiceLink(url, apiKey),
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
