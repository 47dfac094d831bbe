/** The parsed URL (deep link) that opened the phone app. */
export interface Launch {
  /** The in-app path to open, without the sign-in parameters. */
  path: string;
  sessionKey: string;
  sharedKey: string;
  /** The organisation's server that the keys belong to. */
  server: string;
  errorMessage: string;
  /** The URL to redirect to in order to continue a single sign-on. */
  continuation: string;
}

const SIGN_IN_FIELDS = ['session_key', 'shared_key', 'quibMainUrl', 'error_msg', 'tmpSsoRedirect'];

/** The app's custom URL scheme: its package id without the dots. */
export const schemeOf = (packageName: string) => packageName.replaceAll('.', '');

const isForSignIn = (pair: string) =>
  [...new URLSearchParams(pair).keys()].some((name) => SIGN_IN_FIELDS.includes(name));

/** Parses a launch URL; returns undefined for any other scheme. */
export function parseLaunchUrl(url: string, packageName: string): Launch | undefined {
  const start = `${schemeOf(packageName)}:/`;
  if (!url.toLowerCase().startsWith(start.toLowerCase())) return undefined;

  const [pathAndQuery = '', ...hash] = url.slice(start.length).split('#');
  const [screen = '', ...rest] = pathAndQuery.split('?');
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
