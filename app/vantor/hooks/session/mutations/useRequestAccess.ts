import { getWirecall } from 'app/_helpers/wirecall';
import { CONFIG } from 'lib/config';
import { useRestAction, useSupportMessage } from '../useRestAction';

export interface AccessRequest {
  email: string;
  name: string;
  /** HTML. */
  message: string;
}

/** Sends a visitor's request for an account to support. */
export function useRequestAccess() {
  const [requestAccess, state] = useRestAction(async ({ email, name, message }: AccessRequest) => {
    const body = { email, name, helpWords: message };
    await getWirecall().post(`${CONFIG.loginPluginUrl}/contact_us_app.json`, body);
    return { success: true };
  }, useSupportMessage('failed_requesting_access'));
  return { requestAccess, ...state };
}
