import type { ApolloCache, Reference } from '@apollo/client';
import type { Modifier } from '@apollo/client/cache';
import { argumentsIn } from 'app/vantor/hooks/shared/forgetOtherFilters';
import type { Newsletter } from '../Newsletter';

type Lists = Record<string, readonly Reference[]>;

/** Lists a saved newsletter among all, in each of its rooms, and in no other room. */
export function updateLists(
  cache: ApolloCache,
  { id, roomAssociated }: Pick<Newsletter, 'id' | 'roomAssociated'>,
) {
  const roomIds = roomAssociated.map((room) => room.id);
  const update: Modifier<readonly Reference[]> = (list, { storeFieldName, ...helpers }) => {
    const { roomId } = argumentsIn(storeFieldName);
    const belongs = !roomId || roomIds.includes(roomId);
    const others = list.filter((one) => helpers.readField('id', one) !== id);
    const isListed = others.length < list.length;
    if (belongs === isListed) return list;
    const added = belongs && helpers.toReference({ __typename: 'Newsletter', id });
    return added ? [...others, added] : others;
  };
  cache.modify<Lists>({ fields: { getAllNewsletters: update, getRoomNewsletters: update } });
}

/** A change to a newsletter changes what it sends, and when. */
export function forgetSendings(cache: ApolloCache, newsletterId: number) {
  const id = 'ROOT_QUERY';
  cache.evict({ id, fieldName: 'getNewsletterJobs', args: { newsletterId } });
  cache.evict({ id, fieldName: 'getNewsletterPosts', args: { input: { newsletterId } } });
}
