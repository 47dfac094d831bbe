import { CREATE_DATA_SET } from 'app/vantor/gql/src/forms/mutation/createDataSet';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Creates an empty data set. */
export function useCreateDataSet() {
  const [createDataSet, state] = useAction(CREATE_DATA_SET, ({ name }: { name: string }) => ({
    variables: { name },
  }));
  return { createDataSet, ...state };
}
