import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** A data set's name, description and number of entries. Skips the query for the id 0. */
export function useDataSet({ dataSetId }: { dataSetId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_DATA_SET, {
    variables: { dataSetId },
    skip: !dataSetId,
  });
  return { loading, error, data: data?.getDataSet, refetch };
}

/** Returns a function that fetches a data set as it is now. */
export function useFetchDataSet() {
  const fetchLatest = useFetchLatest(GET_DATA_SET);
  return async (dataSetId: number) => (await fetchLatest({ dataSetId }))?.getDataSet;
}
