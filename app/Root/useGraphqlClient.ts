import { dropCopiesOfOpenWork, setWorkAside } from 'app/_helpers/unsavedWork/unsavedWork';
import { unfinishedMutations } from 'app/vantor/client/afterMutationsLink';
import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { unfinishedWrites, WRITE_TIME_LIMIT } from 'lib/http';
import { useSettings } from 'lib/ui';
import { useEffect, useEffectEvent, useState } from 'react';

/** Milliseconds in which a form takes in what the server has answered, on a busy device too. */
const REACTION = 1000;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Lets saves and uploads end, since nobody hears of their outcome once the screens start anew. A large
 * upload gets no more time than any other request.
 */
async function finishSending() {
  const deadline = Date.now() + WRITE_TIME_LIMIT;
  const underWay = () => [...unfinishedMutations, ...unfinishedWrites];
  while (underWay().length && Date.now() < deadline) {
    await Promise.race([Promise.allSettled(underWay()), pause(deadline - Date.now())]);
    await pause(REACTION);
  }
}

/**
 * The GraphQL client and its persistor, or null until built. It survives changes of theme,
 * language and member. During a rebuild the old client stays in use until the new one is ready.
 * `onInterrupted` is called if the member was writing then, since every screen starts anew.
 */
export function useGraphqlClient(onInterrupted?: () => void): GraphqlClient | null {
  const { settings: loaded, refetch } = useSettings();
  const settings = loaded.app;
  const [graphql, setGraphql] = useState<GraphqlClient | null>(null);
  const [failure, setFailure] = useState<Error | null>(null);

  const build = useEffectEvent(async () => {
    const client = await getClient(settings, { onLeft: refetch });
    // Before the first one, there are no screens yet.
    if (graphql) await finishSending();
    return client;
  });
  const interrupt = useEffectEvent(() => setWorkAside() && onInterrupted?.());
  const organisation = settings.app_name;
  const isManaged = settings.graphql_settings?.useAppSync === true;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another organisation or back end needs another client
  useEffect(() => {
    let isNewest = true;
    build().then(
      (client) => {
        if (!isNewest) return client.stop();
        interrupt();
        setGraphql(client);
      },
      (error) => isNewest && setFailure(error),
    );
    return () => {
      isNewest = false;
    };
  }, [organisation, isManaged]);

  useEffect(() => {
    if (!graphql) return;
    dropCopiesOfOpenWork();
    return graphql.stop;
  }, [graphql]);

  if (failure) throw failure;
  return graphql;
}
