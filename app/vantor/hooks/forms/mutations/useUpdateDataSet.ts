import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_DATA_SET } from 'app/vantor/gql/src/forms/mutation/updateDataSet';
import { useAction } from 'app/vantor/hooks/shared/useAction';

interface DataSetInfo {
  name: string;
  description: string;
}

/** Changes a data set's name and description. */
export function useUpdateDataSet({ dataSetId }: { dataSetId: number }) {
  const [updateDataSet, state] = useAction(
    UPDATE_DATA_SET,
    ({ name, description }: DataSetInfo) => ({
      variables: { input: { dataSetId, name, description } },
      context: setting(`dataSet:${dataSetId}`),
    }),
  );
  return { updateDataSet, ...state };
}
