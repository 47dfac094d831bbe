import { isNative } from 'lib/bridge';

/** The server's origin. The phone app may serve its own pages over http, but its server never does. */
export function serverOrigin(domainName?: string) {
  const isPlain = !isNative() && window.location.protocol === 'http:';
  return `${isPlain ? 'http' : 'https'}://${domainName}`;
}
