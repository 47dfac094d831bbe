import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';

interface Options<Data, Variables> {
  variables: Variables;
  onEvent: (event: Data) => void;
  fetchPolicy?: 'no-cache';
  skip?: boolean;
  /** Called when the server rejects the subscription or it fails later. */
  onError?: (error: unknown) => void;
}

/** Calls `onEvent` for each subscription event, without re-rendering the component. */
export function useLiveEvents<Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  { variables, onEvent, fetchPolicy, skip, onError }: Options<Data, Variables>,
) {
  useSubscription<Data, OperationVariables>(subscription, {
    variables,
    fetchPolicy,
    skip,
    ignoreResults: true,
    onError,
    onData: ({ data: { data } }) => {
      if (data) onEvent(data as Data);
    },
  });
}
