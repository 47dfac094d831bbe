import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

type Call<Data, Variables> = useMutation.Options<Data, OperationVariables> & {
  variables: Variables;
};

/**
 * A mutation as the function that a screen calls, with its state. The screen hands over what the member
 * has chosen, and `callFor` makes the request of it. The function is one for the component's life.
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
