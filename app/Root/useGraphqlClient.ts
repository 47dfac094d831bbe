import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { useAppSettings } from 'lib/ui';
import { useEffect, useRef, useState } from 'react';

interface Choice {
  appName: string;
  useAppSync: boolean;
}

/** Another organisation or another back end; a name that was not known yet is no other organisation. */
const isOther = (before: Choice, now: Choice) =>
  (Boolean(before.appName) && before.appName !== now.appName) ||
  before.useAppSync !== now.useAppSync;

/**
 * The page's one GraphQL client with its persistor, or null until it is built. It outlives changes of
 * theme, language and member; the old one serves until the new one stands.
 */
export function useGraphqlClient(): GraphqlClient | null {
  const settings = useAppSettings();
  const [graphql, setGraphql] = useState<GraphqlClient | null>(null);
  const [failure, setFailure] = useState<Error | null>(null);
  const built = useRef<Choice | null>(null);
  const newest = useRef<unknown>(null);
  const current = useRef<GraphqlClient | null>(null);

  useEffect(() => {
    const choice = {
      appName: settings.app_name,
      useAppSync: settings.graphql_settings?.useAppSync === true,
    };
    const before = built.current;
    built.current = choice;
    if (before && !isOther(before, choice)) return;

    const building = getClient(settings);
    newest.current = building;
    const ifNewest = (act: () => void) => {
      if (newest.current === building) act();
    };
    building.then(
      (client) =>
        ifNewest(() => {
          current.current?.stop();
          current.current = client;
          setGraphql(client);
        }),
      (error) => ifNewest(() => setFailure(error)),
    );
  }, [settings]);

  if (failure) throw failure;
  return graphql;
}
