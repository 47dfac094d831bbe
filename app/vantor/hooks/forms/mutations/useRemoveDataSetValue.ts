import { deletion } from 'app/vantor/client/deletionLink';
import { setting } from 'app/vantor/client/queueLink';
import { REMOVE_DATA_SET_VALUE } from 'app/vantor/gql/src/forms/mutation/removeDataSetValue';
import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Removes the entry with this value from a data set. */
export function useRemoveDataSetValue({ dataSetId }: { dataSetId: number }) {
  const [removeDataSetValue, state] = useAction(
    REMOVE_DATA_SET_VALUE,
    ({ value }: { value: string }) => ({
      variables: { input: { dataSetId, value } },
      context: { ...deletion(true), ...setting(`dataSet:${dataSetId}`) },
      refetchQueries: [{ query: GET_DATA_SET, variables: { dataSetId } }],
    }),
  );
  return { removeDataSetValue, ...state };
}
