import { ADD_DATA_SET_VALUE } from 'app/vantor/gql/src/forms/mutation/addDataSetValue';
import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

export interface NewDataSetEntry {
  value?: string;
  name?: string;
  options: { value: string; key: string }[];
}

/** Adds an entry to a data set. */
export function useAddDataSetValue({ dataSetId }: { dataSetId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [addDataSetValue, state] = useAction(
    ADD_DATA_SET_VALUE,
    ({ value, name, options }: NewDataSetEntry) => ({
      variables: { input: { dataSetId, value, name, options: stringifyJSON(options) } },
      context: { queueKey: `dataSet:${dataSetId}` },
      refetchQueries: [{ query: GET_DATA_SET, variables: { dataSetId } }],
    }),
  );
  return { addDataSetValue, ...state };
}
