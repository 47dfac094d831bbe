import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { CreateAWSMiniAppAccountInput } from 'app/vantor/gql/generated/operations';
import { CREATE_AWS_MINI_APP_ACCOUNT } from 'app/vantor/gql/src/miniApps/mutation/createAWSMiniAppAccount';
import { GET_MINI_APP_ACCOUNTS } from 'app/vantor/gql/src/miniApps/query/getMiniAppAccounts';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Adds a cloud account, resolves to its id, and refetches the list of accounts meanwhile. */
export function useCreateAWSMiniAppAccount({ refetch }: { refetch: () => Promise<unknown> }) {
  const [create, state] = useAction(
    CREATE_AWS_MINI_APP_ACCOUNT,
    (input: CreateAWSMiniAppAccountInput) => ({
      variables: { input },
      context: lookUp({
        query: GET_MINI_APP_ACCOUNTS,
        variables: {},
        find: ({ getMiniAppAccounts }) => getMiniAppAccounts.accounts.filter(isNamed(input.name)),
      }),
    }),
  );
  const createAccount = useCallback(
    async (input: CreateAWSMiniAppAccountInput) => {
      const { data } = await create(input);
      refetch().catch(() => {});
      return data?.createAWSMiniAppAccount;
    },
    [refetch, create],
  );
  return { createAccount, ...state };
}
