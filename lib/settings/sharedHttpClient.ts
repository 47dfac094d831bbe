import { exemptDomains } from 'lib/config';
import { createHttpClient } from 'lib/http';
import { getAuthHeaders } from 'lib/session/headers';
import { getMainDomain } from 'lib/session/mainDomain';

/** Whether a server is exempt from session handling. */
export const isExempt = (domain: string) => exemptDomains.includes(domain);

/** A client for the library's own requests, by default to the organisation's server. */
export function createSharedHttpClient(baseUrl?: string) {
  const session = isExempt(baseUrl || getMainDomain()) ? {} : getAuthHeaders();
  return createHttpClient({ ...session, 'X-Requested-With': 'XMLHttpRequest' }, baseUrl);
}
