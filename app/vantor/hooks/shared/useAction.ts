import type { ApolloLink, OperationVariables, TypedDocumentNode } from '@apollo/client';
// biome-ignore lint/style/noRestrictedImports: reported below
import { useMutation } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useCallback } from 'react';

type Call<Data, Variables> = useMutation.Options<Data, OperationVariables> & {
  variables: Variables;
};

/**
 * Wraps a mutation in a stable callback and returns it with the mutation's state. `callFor` maps
 * the callback's arguments to the mutation options.
 *
 * On failure the promise rejects and an error toast is shown, unless the caller passes the error to
 * `markHandled`. Callers that have nothing to do afterwards can ignore the promise.
 */
export function useAction<Data, Variables extends OperationVariables, Args extends unknown[]>(
  mutation: TypedDocumentNode<Data, Variables>,
  callFor: (...args: Args) => Call<Data, Variables>,
) {
  const [mutate, { loading, error, reset }] = useMutation<Data, OperationVariables>(mutation);
  const latest = useLatest(callFor);
  const act = useCallback(
    (...args: Args) => {
      const call = latest.current(...args);
      const context = { form: latest, ...call.context };
      const { isRepeatable, lookup } = context as ApolloLink.OperationContext;
      return reportingFailure(mutate({ ...call, context }), {
        mutation,
        isOptimistic: Boolean(call.optimisticResponse),
        isSentOnce: !isRepeatable && !lookup,
      });
    },
    [mutate, mutation, latest],
  );
  return [act, { loading, error, reset }] as const;
}
