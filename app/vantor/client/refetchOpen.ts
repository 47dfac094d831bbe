import type { ApolloClient } from '@apollo/client';
import { onReconnection } from './reconnections';

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/**
 * After a lost connection or a refused change, asks again for everything on screen, since nobody knows
 * which events were missed. The exception is a query with `refetchOnReconnect: false` in its context: its
 * answer never changes, or is kept current in another way. Returns a function that ends this.
 */
export const refetchOpenQueries = (client: ApolloClient) =>
  onReconnection(async () => {
    // By then, `useLiveRefetch` has sent its requests. Identical ones join them.
    await nextTask();
    await nextTask();
    const refetches = client.refetchQueries({
      include: 'active',
      onQueryUpdated: ({ options }) => options.context?.refetchOnReconnect !== false,
    });
    // A failure shows where the data would.
    refetches.catch(() => {});
  });
