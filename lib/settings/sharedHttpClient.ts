import { exemptDomains } from 'lib/config';
import { createHttpClient } from 'lib/http';
import { getAuthHeaders } from 'lib/session/headers';
import { getMainDomain } from 'lib/session/mainDomain';
import { isOnServer } from 'lib/url';

/** Whether a server is exempt from session handling. */
export const isExempt = (domain: string) => exemptDomains.includes(domain);

/**
 * A client for the library's own requests, by default to the organisation's server. No other server
 * gets the session.
 */
export function createSharedHttpClient(baseUrl?: string) {
  const home = getMainDomain();
  const session = (url: string) =>
    isOnServer(url, home) && !isExempt(home) ? getAuthHeaders() : {};
  return createHttpClient(
    (url) => ({ ...session(url), 'X-Requested-With': 'XMLHttpRequest' }),
    baseUrl,
  );
}
