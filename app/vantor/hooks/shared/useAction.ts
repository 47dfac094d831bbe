import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

type Call<Data, Variables> = useMutation.Options<Data, OperationVariables> & {
  variables: Variables;
};

/**
 * Wraps a mutation in a stable callback and returns it with the mutation's state. `callFor` maps
 * the callback's arguments to the mutation options.
 */
export function useAction<Data, Variables extends OperationVariables, Args extends unknown[]>(
  mutation: TypedDocumentNode<Data, Variables>,
  callFor: (...args: Args) => Call<Data, Variables>,
) {
  const [mutate, { loading, error }] = useMutation<Data, OperationVariables>(mutation);
  const latest = useLatest(callFor);
  const act = useCallback((...args: Args) => mutate(latest.current(...args)), [mutate, latest]);
  return [act, { loading, error }] as const;
}
