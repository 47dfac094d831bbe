import { useApolloClient } from '@apollo/client/react';
import type { CreateAWSMiniAppAccountInput } from 'app/vantor/gql/generated/operations';
import { CREATE_AWS_MINI_APP_ACCOUNT } from 'app/vantor/gql/src/miniApps/mutation/createAWSMiniAppAccount';
import { GET_MINI_APP_ACCOUNTS } from 'app/vantor/gql/src/miniApps/query/getMiniAppAccounts';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Adds a cloud account, resolves to its id, and refreshes the list meanwhile. */
export function useCreateAWSMiniAppAccount() {
  const client = useApolloClient();
  const [create, state] = useAction(
    CREATE_AWS_MINI_APP_ACCOUNT,
    (input: CreateAWSMiniAppAccountInput) => ({ variables: { input } }),
  );
  const createAccount = useCallback(
    async (input: CreateAWSMiniAppAccountInput) => {
      const { data } = await create(input);
      void refreshQuery(client, GET_MINI_APP_ACCOUNTS);
      return data?.createAWSMiniAppAccount;
    },
    [client, create],
  );
  return { createAccount, ...state };
}
