import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import { useReducer } from 'react';

interface Options<Data, Variables> {
  variables: Variables;
  /** Whether an event should trigger a refetch. */
  counts: (event: Data) => unknown;
  skip?: boolean;
}

/** For events that only trigger a refetch. `signal` counts them; add signals to combine them. */
export function useSignalSubscription<Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  { variables, counts, skip }: Options<Data, Variables>,
) {
  const [signal, raise] = useReducer((count: number) => count + 1, 0);
  const { loading, error } = useSubscription<Data, OperationVariables>(subscription, {
    variables,
    skip,
    onData: ({ data: { data } }) => {
      if (data && counts(data as Data)) raise();
    },
  });
  return { signal, loading, error };
}
