import { exemptDomains } from 'lib/config';
import { createHttpClient } from 'lib/http';
import { getAuthHeaders } from 'lib/session/headers';
import { getMainDomain } from 'lib/session/mainDomain';

/** Servers that know nothing of the platform's sessions. */
export const isExempt = (domain: string) => exemptDomains.includes(domain);

/** A client for the library's own requests, by default to the organisation's server. */
export function createSharedHttpClient(baseAddress?: string) {
  const session = isExempt(baseAddress || getMainDomain()) ? {} : getAuthHeaders();
  return createHttpClient({ ...session, 'X-Requested-With': 'XMLHttpRequest' }, baseAddress);
}
