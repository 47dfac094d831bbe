import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';

interface Options<Data, Variables> {
  variables: Variables;
  onEvent: (event: Data) => void;
  /** Hears of a subscription that the server refuses or that breaks off. */
  onError?: (error: unknown) => void;
}

/** Calls back with each live event. The component itself does not draw again for it. */
export function useLiveEvents<Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  { variables, onEvent, onError }: Options<Data, Variables>,
) {
  useSubscription<Data, OperationVariables>(subscription, {
    variables,
    ignoreResults: true,
    onError,
    onData: ({ data: { data } }) => {
      if (data) onEvent(data as Data);
    },
  });
}
