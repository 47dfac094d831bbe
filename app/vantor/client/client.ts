import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { KEEP, RemoveTypenameFromVariablesLink } from '@apollo/client/link/remove-typename';
import { LocalState } from '@apollo/client/local-state';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import type { AppSettings } from 'lib/settings/types';
import { resolvers } from '../local/resolvers';
import { afterMutationsLink } from './afterMutationsLink';
import { completeDataLink } from './completeDataLink';
import { creationLink } from './creationLink';
import { deletionLink } from './deletionLink';
import { errorLink } from './errorLink';
import { failedQueriesLink } from './failedQueries';
import { getAppSyncLinks, type ManagedOptions } from './getAppSyncLinks';
import { withHeaders } from './headers';
import { requestInfoLink } from './lateAnswers';
import { outboxLink } from './outboxLink';
import { overdueQueriesLink } from './overdueQueries';
import {
  type CachePersistor,
  createPersistor,
  isPersistenceOn,
  ObservableCache,
} from './persistor';
import { queueLink } from './queueLink';
import { refetchOpenQueries } from './refetchOpen';
import { confirmRefusals } from './refusedSession';
import { repeatLink } from './repeatLink';
import { restLink } from './restLink';
import { SessionLink } from './sessionLink';
import { timeLimitLink } from './timeLimitLink';
import { typePolicies } from './typePolicies';
import { getWSLink, ownServerUri } from './wsLink';

export interface GraphqlClient {
  client: ApolloClient;
  persistor: CachePersistor;
  /** Disposes of the client once another one has replaced it. */
  stop(): void;
}

/** Subscriptions always use the WebSocket; other operations opt in with `useWS`. */
const isLive = (operation: ApolloLink.Operation) =>
  isSubscriptionOperation(operation.query) || operation.getContext().useWS === true;

const httpLink = (baseUrl: string) =>
  new BaseHttpLink({ uri: ({ operationName }) => `${baseUrl}/graphql?op=${operationName}` });

/**
 * Fetched records are reused as mutation inputs, where the server rejects `__typename`. A room's
 * inputs nest records only in JSON fields, which the server gets whole.
 */
const withoutTypeNames = new RemoveTypenameFromVariablesLink({
  except: { CreateRoomInput: KEEP, EditRoomInput: KEEP, AddRoomMembersInput: KEEP },
});

/** Creates the organisation's Apollo client. It is reused across sessions and reset in between. */
export async function getClient(
  appSettings: AppSettings,
  options: Pick<ManagedOptions, 'onLeft'> = {},
): Promise<GraphqlClient> {
  const cache = new ObservableCache({ typePolicies });
  const persistor = createPersistor(cache);
  if (isPersistenceOn()) {
    await persistor.restore();
    persistor.resume();
  }

  const { wsLink } = getWSLink(appSettings);
  const sessionLink = new SessionLink();
  const ownServer = ApolloLink.split(
    isLive,
    wsLink,
    ApolloLink.from([withHeaders(), httpLink(ownServerUri(appSettings))]),
  );
  const [withKeys, service] = getAppSyncLinks({ appSettings, ...options });
  const isManaged = appSettings.graphql_settings?.useAppSync === true;
  const server = ApolloLink.split(
    (operation) => operation.getContext().isManaged ?? isManaged,
    ApolloLink.from([confirmRefusals, withKeys, service]),
    ownServer,
  );

  const client = new ApolloClient({
    cache,
    link: ApolloLink.from([
      sessionLink,
      // Before all others, so that nothing waits for a message that waits for the line.
      outboxLink,
      failedQueriesLink,
      overdueQueriesLink,
      errorLink,
      afterMutationsLink,
      queueLink,
      creationLink,
      deletionLink,
      repeatLink,
      timeLimitLink,
      requestInfoLink,
      completeDataLink,
      restLink,
      withoutTypeNames,
      server,
    ]),
    // Hooks that need the status of refetches or pagination opt in themselves.
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    localState: new LocalState({ resolvers }),
    devtools: { enabled: true },
  });

  const endSession = async () => {
    sessionLink.end();
    wsLink.close();
    service.close();
    await persistor.purge();
    await client.clearStore();
  };
  const unsubscribe = onSessionChange(endSession);
  const stopRefetches = refetchOpenQueries(client);
  const stop = () => {
    unsubscribe();
    stopRefetches();
    persistor.pause();
    void endSession();
  };
  return { client, persistor, stop };
}
