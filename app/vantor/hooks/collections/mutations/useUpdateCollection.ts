import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_COLLECTION } from 'app/vantor/gql/src/collections/mutation/updateCollection';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { EditableCollection } from '../Collection';
import { cleanCollectionForSaving } from '../cleanCollectionForSaving';

/** Leaves the cache alone: refetch the list afterwards. */
export function useUpdateCollection() {
  const [updateCollection, state] = useAction(
    UPDATE_COLLECTION,
    ({ collection }: { collection: EditableCollection }) => ({
      variables: { input: cleanCollectionForSaving(collection) },
      context: { ...setting(`collection:${collection.id}`), ignoresAnswer: true },
    }),
  );
  return { updateCollection, ...state };
}
