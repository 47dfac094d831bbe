import type { CreateAWSMiniAppAccountInput } from 'app/vantor/gql/generated/operations';
import { CREATE_AWS_MINI_APP_ACCOUNT } from 'app/vantor/gql/src/miniApps/mutation/createAWSMiniAppAccount';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { useMiniAppAccounts } from '../query/useMiniAppAccounts';

/** Adds a cloud account, resolves to its id, and refetches the list meanwhile. */
export function useCreateAWSMiniAppAccount() {
  const { refetch } = useMiniAppAccounts();
  const [create, state] = useAction(
    CREATE_AWS_MINI_APP_ACCOUNT,
    (input: CreateAWSMiniAppAccountInput) => ({ variables: { input } }),
  );
  const createAccount = useCallback(
    async (input: CreateAWSMiniAppAccountInput) => {
      const { data } = await create(input);
      // The list reports its own failure.
      refetch().catch(() => {});
      return data?.createAWSMiniAppAccount;
    },
    [create, refetch],
  );
  return { createAccount, ...state };
}
