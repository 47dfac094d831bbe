/** The address inside the app that a framed page asks for; "/" for none and for one that leads out. */
export function inAppAddress(url: unknown): string {
  const root = new URL('/', window.location.href);
  try {
    const { protocol, host, pathname, search, hash } = new URL(String(url || '/'), root);
    return protocol === root.protocol && host === root.host ? pathname + search + hash : '/';
  } catch {
    return '/';
  }
}
