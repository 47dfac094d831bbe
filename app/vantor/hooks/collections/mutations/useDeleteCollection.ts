import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_COLLECTION } from 'app/vantor/gql/src/collections/mutation/deleteCollection';
import { GET_COLLECTIONS } from 'app/vantor/gql/src/collections/query/getCollections';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** The collection leaves the cached list once the server has confirmed. */
export function useDeleteCollection() {
  const [deleteCollection, state] = useAction(
    DELETE_COLLECTION,
    ({ collectionId }: { collectionId: number }) => ({
      variables: { collectionId },
      context: { ...deletion(true), ignoresAnswer: true },
      update(cache) {
        cache.updateQuery(
          { query: GET_COLLECTIONS },
          (data) =>
            data && {
              ...data,
              getCollections: data.getCollections.filter(({ id }) => id !== collectionId),
            },
        );
      },
    }),
  );
  return { deleteCollection, ...state };
}
