import { useQuery } from '@apollo/client/react';
import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';

/** A data set's name, description and number of entries. Skips the query for the id 0. */
export function useDataSet({ dataSetId }: { dataSetId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_DATA_SET, {
    variables: { dataSetId },
    skip: !dataSetId,
  });
  return { loading, error, data: data?.getDataSet, refetch };
}
