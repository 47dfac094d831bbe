import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import { useSignal } from './useSignal';

interface Options<Data, Variables> {
  variables: Variables;
  /** Whether an event is worth a reload. */
  counts: (event: Data) => unknown;
}

/** Live events that only say "look again": `signal` is true for two seconds after each burst. */
export function useSignalSubscription<Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  { variables, counts }: Options<Data, Variables>,
) {
  const [signal, raise] = useSignal();
  const { loading, error } = useSubscription<Data, OperationVariables>(subscription, {
    variables,
    onData: ({ data: { data } }) => {
      if (data && counts(data as Data)) raise();
    },
  });
  return { signal, loading, error };
}
