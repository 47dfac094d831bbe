/** What an address that opened the phone app asks for. */
export interface Launch {
  /** The screen to show, without anything that was meant for the sign-in. */
  path: string;
  sessionKey: string;
  sharedKey: string;
  /** The organisation's server that the keys belong to. */
  server: string;
  errorMessage: string;
  /** Where a single sign-on goes on. */
  continuation: string;
}

const SIGN_IN_FIELDS = ['session_key', 'shared_key', 'quibMainUrl', 'error_msg', 'tmpSsoRedirect'];

/** The app's own scheme: its package id without the full stops. */
export const schemeOf = (packageName: string) => packageName.replaceAll('.', '');

const isForSignIn = (pair: string) =>
  [...new URLSearchParams(pair).keys()].some((name) => SIGN_IN_FIELDS.includes(name));

/** Reads a launch address; an address of another scheme gives nothing. */
export function readLaunchAddress(url: string, packageName: string): Launch | undefined {
  const start = `${schemeOf(packageName)}:/`;
  if (!url.toLowerCase().startsWith(start.toLowerCase())) return undefined;

  const [address = '', ...hash] = url.slice(start.length).split('#');
  const [screen = '', ...rest] = address.split('?');
  const query = rest.join('?');
  const fields = new URLSearchParams(query);
  const kept = query.split('&').filter((pair) => pair && !isForSignIn(pair));
  return {
    path: [
      `/${screen.replace(/^\/+/, '')}`,
      kept.length ? `?${kept.join('&')}` : '',
      hash.length ? `#${hash.join('#')}` : '',
    ].join(''),
    sessionKey: fields.get('session_key') ?? '',
    sharedKey: fields.get('shared_key') ?? '',
    server: fields.get('quibMainUrl') ?? '',
    errorMessage: fields.get('error_msg') ?? '',
    continuation: fields.get('tmpSsoRedirect') ?? '',
  };
}
