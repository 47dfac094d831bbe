import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RemoveTypenameFromVariablesLink } from '@apollo/client/link/remove-typename';
import { LocalState } from '@apollo/client/local-state';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import type { AppSettings } from 'lib/settings/types';
import { resolvers } from '../local/resolvers';
import { errorLink } from './errorLink';
import { getAppSyncLinks } from './getAppSyncLinks';
import { withHeaders } from './headers';
import { missingAnswersLink } from './missingAnswers';
import {
  type CachePersistor,
  createPersistor,
  isPersistenceOn,
  ObservableCache,
} from './persistor';
import { restLink } from './restLink';
import { SessionLink } from './sessionLink';
import { typePolicies } from './typePolicies';
import { getWSLink } from './wsLink';

export interface GraphqlClient {
  client: ApolloClient;
  persistor: CachePersistor;
  /** Lets go of a client that another one has taken the place of. */
  stop(): void;
}

/** Subscriptions need the live socket; other operations may ask for it with `useWS`. */
const isLive = (operation: ApolloLink.Operation) =>
  isSubscriptionOperation(operation.query) || operation.getContext().useWS === true;

const httpLink = (baseAddress: string) =>
  new BaseHttpLink({ uri: ({ operationName }) => `${baseAddress}/graphql?op=${operationName}` });

/** Records go back as they came, and the server refuses the names of their types. */
const withoutTypeNames = new RemoveTypenameFromVariablesLink();

/** Builds the one way to the organisation's data. It serves member after member. */
export async function getClient(appSettings: AppSettings): Promise<GraphqlClient> {
  const cache = new ObservableCache({ typePolicies });
  const persistor = createPersistor(cache);
  if (isPersistenceOn()) {
    await persistor.restore();
    persistor.resume();
  }

  const { wsLink, uri } = getWSLink(appSettings);
  const sessionLink = new SessionLink();
  const ownServer = ApolloLink.split(
    isLive,
    wsLink,
    ApolloLink.from([withHeaders(), httpLink(uri)]),
  );
  const server = appSettings.graphql_settings?.useAppSync
    ? getAppSyncLinks({ appSettings })
    : [ownServer];

  const client = new ApolloClient({
    cache,
    link: ApolloLink.from([
      sessionLink,
      missingAnswersLink,
      errorLink,
      restLink,
      withoutTypeNames,
      ...server,
    ]),
    // Hooks that follow refetches and further pages say so themselves.
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    localState: new LocalState({ resolvers }),
    devtools: { enabled: true },
  });

  const endSession = async () => {
    sessionLink.end();
    wsLink.close();
    await persistor.purge();
    await client.clearStore();
  };
  const forget = onSessionChange(endSession);
  const stop = () => {
    forget();
    persistor.pause();
    void endSession();
  };
  return { client, persistor, stop };
}
