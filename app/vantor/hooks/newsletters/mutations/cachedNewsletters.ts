import type { ApolloCache, Reference } from '@apollo/client';
import { argumentsIn } from 'app/vantor/hooks/shared/forgetOtherFilters';
import type { Newsletter } from '../Newsletter';

type Lists = Record<string, readonly Reference[]>;

/** Lists a saved newsletter in each of its rooms, and in no others. */
export function updateRoomLists(
  cache: ApolloCache,
  { id, roomAssociated }: Pick<Newsletter, 'id' | 'roomAssociated'>,
) {
  const roomIds = roomAssociated.map((room) => room.id);
  cache.modify<Lists>({
    fields: {
      getRoomNewsletters: (list, { storeFieldName, readField, toReference }) => {
        const isListed = list.some((one) => readField('id', one) === id);
        const belongs = roomIds.includes(argumentsIn(storeFieldName).roomId);
        if (isListed === belongs) return list;
        const added = belongs && toReference({ __typename: 'Newsletter', id });
        const others = list.filter((one) => readField('id', one) !== id);
        return added ? [...others, added] : others;
      },
    },
  });
}

/** A change to a newsletter changes what it sends, and when. */
export function forgetSendings(cache: ApolloCache, newsletterId: number) {
  const id = 'ROOT_QUERY';
  cache.evict({ id, fieldName: 'getNewsletterJobs', args: { newsletterId } });
  cache.evict({ id, fieldName: 'getNewsletterPosts', args: { input: { newsletterId } } });
}
