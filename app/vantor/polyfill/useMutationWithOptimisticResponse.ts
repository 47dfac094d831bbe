import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
// biome-ignore lint/style/noRestrictedImports: reported below
import { useMutation } from '@apollo/client/react';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useCallback } from 'react';

type Options<Data, Variables extends OperationVariables> = Omit<
  useMutation.Options<Data, Variables>,
  'onError'
>;

/**
 * A mutation with an optimistic update. It fails like `useAction`; the cache rolls back, and the
 * toast says so.
 */
export function useMutationWithOptimisticResponse<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: Options<Data, Variables>,
) {
  const [mutate, result] = useMutation<Data, Variables>(mutation, options);
  const send = useCallback(
    (sendOptions?: Options<Data, Variables>) => {
      // The hook's variables are merged with the call's, so the call may omit them.
      const request = mutate(...([sendOptions] as Parameters<typeof mutate>));
      return reportingFailure(request, { mutation, isOptimistic: true });
    },
    [mutate, mutation],
  );
  return [send, result] as const;
}
