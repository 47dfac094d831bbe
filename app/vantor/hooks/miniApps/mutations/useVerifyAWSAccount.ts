import type { VerifyAWSAccountInput } from 'app/vantor/gql/generated/operations';
import { VERIFY_AWS_ACCOUNT } from 'app/vantor/gql/src/miniApps/mutation/verifyAWSAccount';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Checks a cloud account's keys. Wrong ones are an answer, not a failure. */
export function useVerifyAWSAccount() {
  const [verifyAWSAccount, state] = useAction(
    VERIFY_AWS_ACCOUNT,
    (input: VerifyAWSAccountInput) => ({
      variables: { input },
    }),
  );
  return { verifyAWSAccount, ...state };
}
