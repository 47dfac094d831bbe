import type { SessionKeys } from 'app/_helpers/auth/sessionChanged';
import { getWirecall } from 'app/_helpers/wirecall';
import { getBridge } from 'lib/bridge';
import { CONFIG } from 'lib/config';
import { refused, useRestAction, useSupportMessage } from '../useRestAction';

export interface JoinInput {
  email: string;
  password: string;
  confirmPassword: string;
}

interface JoinResponse {
  new_user_info?: Partial<SessionKeys>;
  error?: string;
}

/** Creates an account. The session keys in the response only signal success; they aren't stored. */
export function useJoin() {
  const failure = useSupportMessage('failed_signing_up');
  const [join, state] = useRestAction(async ({ email, password, confirmPassword }: JoinInput) => {
    const appName = getBridge()?.buildInfo?.packageName ?? CONFIG.webPackageName;
    const { new_user_info: keys, error } = await getWirecall().post<JoinResponse>(
      `${CONFIG.loginPluginUrl}/public_user_create.json`,
      { email, pw1: password, pw2: confirmPassword, appName },
    );
    if (keys?.session_key && keys.shared_key) return { success: true };
    return refused(error || failure);
  }, failure);
  return { join, ...state };
}
