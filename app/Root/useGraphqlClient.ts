import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { useAppSettings } from 'lib/ui';
import { useEffect, useState } from 'react';

/** The page's one GraphQL client; another organisation or back end gets a new one. */
export function useGraphqlClient() {
  const app = useAppSettings();
  const [graphql, setGraphql] = useState<GraphqlClient | null>(null);
  useEffect(() => {
    getClient(app).then(setGraphql);
  }, []);
  return graphql;
}
