import type { ApolloClient } from '@apollo/client';
import { GET_ROOMS } from 'app/vantor/gql/src/rooms/query/getRooms';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';

/** Reloads which rooms the member belongs to, owns and has in the home feed. */
export function refreshOwnRooms(client: ApolloClient) {
  client.cache.evict({ fieldName: 'getRoomList' });
  client.cache.evict({ fieldName: 'getRooms', args: { visibility: 'publicPrivate' } });
  return Promise.all([
    refreshQuery(client, GET_USER),
    refreshQuery(client, GET_ROOMS, { visibility: 'all' }),
  ]);
}
