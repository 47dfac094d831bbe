import { GET_DATA_SET_DATA } from 'app/vantor/gql/src/forms/query/getDataSetData';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** One entry of a data set. */
export function useDataSetData({ dataSetDataId }: { dataSetDataId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_DATA_SET_DATA, {
    variables: { dataSetDataId },
  });
  return { loading, error, data: data?.getDataSetData, refetch };
}
