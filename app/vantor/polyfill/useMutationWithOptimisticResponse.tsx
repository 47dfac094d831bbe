import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useMutation } from '@apollo/client/react';
import { getMainDefinition } from '@apollo/client/utilities';
import { DefaultToast } from 'app/_components/ToastNotifications/DefaultToast';
import { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { Kind } from 'graphql';
import { useCallback } from 'react';

type Options<Data, Variables extends OperationVariables> = Omit<
  useMutation.Options<Data, Variables>,
  'onError'
>;

/** The failed field from the error's path, or the mutation's root field for a network error. */
function failingField(error: unknown, mutation: DocumentNode) {
  const path = CombinedGraphQLErrors.is(error) ? error.errors[0]?.path : undefined;
  const [field] = getMainDefinition(mutation).selectionSet.selections;
  return path?.[0] ?? (field?.kind === Kind.FIELD ? field.name.value : '');
}

/**
 * A mutation with an optimistic update. On failure the cache rolls back, an error toast is shown
 * and the promise resolves without data: it never rejects.
 */
export function useMutationWithOptimisticResponse<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: Options<Data, Variables>,
) {
  const { enqueueSnackbar } = useSnackbar();
  const [mutate, result] = useMutation<Data, Variables>(mutation, options);

  const report = useCallback(
    (error: unknown) => {
      const field = failingField(error, mutation);
      console.log(CombinedGraphQLErrors.is(error) ? error.errors : error, field);
      const message = (
        <>
          An error occurred when trying to "{field}".
          <br />
          Your changes have been reverted.
        </>
      );
      enqueueSnackbar(message, {
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        content: (key) => <DefaultToast id={key} text={message} variant={ToastVariant.error} />,
      });
    },
    [enqueueSnackbar, mutation],
  );

  const send = useCallback(
    async (sendOptions?: Options<Data, Variables>): Promise<{ data?: Data | null }> => {
      const session = getSessionKey();
      try {
        // The hook's variables are merged with the call's, so the call may omit them.
        return await mutate(...([sendOptions] as Parameters<typeof mutate>));
      } catch (error) {
        // Skip the toast if the member has signed out in the meantime.
        if (getSessionKey() === session) report(error);
        return { data: undefined };
      }
    },
    [mutate, report],
  );
  return [send, result] as const;
}
