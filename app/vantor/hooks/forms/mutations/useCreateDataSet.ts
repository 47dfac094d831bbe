import { lookUp } from 'app/vantor/client/creationLink';
import { CREATE_DATA_SET } from 'app/vantor/gql/src/forms/mutation/createDataSet';
import { searchForNamed } from 'app/vantor/hooks/search/searchForNamed';
import { useAction } from 'app/vantor/hooks/shared/useAction';

const newDataSet = { __typename: 'DataSet', description: '', totalDataCount: 0 };

/** Creates an empty data set. */
export function useCreateDataSet() {
  const [createDataSet, state] = useAction(CREATE_DATA_SET, ({ name }: { name: string }) => ({
    variables: { name },
    // The form that asks for it stays open, but confirms each name in a dialog of its own.
    context: { ...lookUp(searchForNamed('dataSetName', name, newDataSet)), form: name },
  }));
  return { createDataSet, ...state };
}
