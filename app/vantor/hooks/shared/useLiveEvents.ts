import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';

interface Options<Data, Variables> {
  variables: Variables;
  onEvent: (event: Data) => void;
}

/** Calls back with each live event. The component itself does not draw again for it. */
export function useLiveEvents<Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  { variables, onEvent }: Options<Data, Variables>,
) {
  useSubscription<Data, OperationVariables>(subscription, {
    variables,
    ignoreResults: true,
    onData: ({ data: { data } }) => {
      if (data) onEvent(data as Data);
    },
  });
}
