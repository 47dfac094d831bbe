import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_COLLECTION } from 'app/vantor/gql/src/collections/mutation/createCollection';
import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { EditableCollection } from '../Collection';
import { cleanCollectionForSaving } from '../cleanCollectionForSaving';

/** Leaves the cache alone: refetch the list afterwards. */
export function useCreateCollection() {
  const [createCollection, state] = useAction(
    CREATE_COLLECTION,
    ({ collection }: { collection: EditableCollection }) => ({
      variables: { input: cleanCollectionForSaving(collection) },
      context: lookUp({
        query: GET_COLLECTIONS,
        variables: {},
        find: ({ getCollections }) =>
          getCollections.filter(({ value }) => isSameText(value, collection.value)),
      }),
    }),
  );
  return { createCollection, ...state };
}
