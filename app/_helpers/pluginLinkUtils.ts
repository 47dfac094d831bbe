import { parseUrl, withScheme } from 'lib/url';
import { isPluginHost } from './auth/isOwnServer';
import { getSessionKey, getSharedKey } from './auth/utils';
import type { History } from './history';
import { getWirecall } from './wirecall';

/** A query parameter that carries a field of the member's record. */
export interface LinkParameter {
  name: string;
  /** The field's name. */
  value: string;
}

interface PluginLink {
  baseUrl: string;
  /** Adds the shared key if the server is one of the organisation's. */
  sendSession?: boolean;
  /** Adds the session key, under the same condition. */
  includeSessionKey?: boolean;
  params?: readonly LinkParameter[];
  user?: object | null;
  /** Appends the hash of the app's current URL. */
  deepLink?: boolean;
  history?: { location: Pick<History['location'], 'hash'> };
  sharedKey?: string;
  sessionKey?: string;
}

export const isWebUrl = (url?: URL): url is URL =>
  url?.protocol === 'https:' || url?.protocol === 'http:';

/** Whether a typed URL leads to a page: one of the web, or one of the app by its path. */
export const isLinkAddress = (url: string) =>
  isWebUrl(parseUrl(withScheme(url), /^[/?#]/.test(url.trim()) ? window.location.href : undefined));

const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** Encodes by RFC 3986. URLSearchParams writes a space as "+", which not every server decodes. */
export const encodeQuery = (query: URLSearchParams) =>
  [...query].map((pair) => pair.map(encode).join('=')).join('&');

const parseLink = ({ baseUrl }: PluginLink) => parseUrl(withScheme(baseUrl), window.location.href);

/** The URL of a plugin's link, without its hash; empty unless it is http(s). */
export function getPluginUrl(link: PluginLink): string {
  const { baseUrl, params, deepLink, history, sharedKey, sessionKey } = link;
  const base = parseLink(link);
  if (!baseUrl || !isWebUrl(base)) return '';

  const query = new URLSearchParams(base.search);
  if (isPluginHost(base.href)) {
    if (link.sendSession) query.set('shared_key', sharedKey || getSharedKey() || '');
    if (link.includeSessionKey) query.set('session_key', sessionKey || getSessionKey() || '');
  }
  const member = new Map<string, unknown>(Object.entries(link.user ?? {}));
  for (const { name, value } of params ?? []) {
    if (!name) continue;
    const field = member.get(value) ?? null;
    if (field === null) query.delete(name);
    else query.set(name, String(field));
  }

  const path = base.pathname === '/' ? '' : base.pathname;
  const search = encodeQuery(query);
  const fragment = deepLink ? (history?.location.hash ?? '') : '';
  return `${base.protocol}//${base.host}${path}${search && `?${search}`}${fragment}`;
}

/** The URL to open a plugin's link with: it keeps its hash, unless the app's takes its place. */
export function getOpenedUrl(link: PluginLink): string {
  const url = getPluginUrl(link);
  return !url || url.includes('#') ? url : url + (parseLink(link)?.hash ?? '');
}

interface PostLink {
  /** Name of the window or iframe that shows the response. */
  target?: string;
  postUrl: string;
  postParams?: Record<string, string>;
  /** The form's method; empty for the browser's default. */
  submitType?: string;
}

const NO_FORM = 'Unable to authenticate';

/** A sign-on form carries credentials, so it never goes over plain HTTP. */
const overHttps = ({ protocol, host, pathname, search, href }: URL) =>
  protocol === 'http:' ? `https://${host}${pathname}${search}` : href;

/** Opens a URL by submitting a form to it. */
function openPostLink({ target = '_blank', postUrl, postParams = {}, submitType = '' }: PostLink) {
  const url = parseUrl(postUrl);
  // A javascript: action would run inside the app.
  if (!isWebUrl(url)) throw new Error(NO_FORM);
  const form = document.createElement('form');
  Object.assign(form, { target, method: submitType, action: overHttps(url), hidden: true });
  const fields = Object.entries(postParams).map(([name, value]) =>
    Object.assign(document.createElement('input'), { type: 'hidden', name, value }),
  );
  form.append(...fields);
  document.body.append(form);
  // From here on, a field named "submit" or "remove" shadows the form's method.
  HTMLFormElement.prototype.submit.call(form);
  document.body.removeChild(form);
}

interface SignOnResponse {
  url?: string;
  post_params?: Record<string, string>;
}

interface SignOnLink extends Pick<PostLink, 'target' | 'submitType'> {
  /** The endpoint that returns the URL and fields of the sign-on form. */
  src: string;
  /** Aborts before submitting: with the target iframe gone, the page would open in a new window. */
  signal?: AbortSignal;
}

/** Opens an SSO page by submitting its sign-on form, and returns the URL it was submitted to. */
export async function openSSOLink(link: SignOnLink): Promise<string> {
  const { target, src, submitType, signal } = link;
  const response = await getWirecall().get<SignOnResponse | null>(src);
  signal?.throwIfAborted();
  const url = parseUrl(response?.url ?? '');
  if (!isWebUrl(url)) throw new Error(NO_FORM);
  openPostLink({ target, postUrl: url.href, postParams: response?.post_params ?? {}, submitType });
  return overHttps(url);
}
