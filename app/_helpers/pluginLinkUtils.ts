import { parseAddress } from 'lib/address';
import { isOwnServer } from './auth/isOwnServer';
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
  /** Adds the shared key, where the server is one of the organisation's. */
  sendSession?: boolean;
  /** Adds the session key, under the same condition. */
  includeSessionKey?: boolean;
  params?: readonly LinkParameter[];
  user?: object | null;
  /** Hands on the fragment of the client's own address. */
  deepLink?: boolean;
  history?: { location: Pick<History['location'], 'hash'> };
  sharedKey?: string;
  sessionKey?: string;
}

const isWebAddress = (url?: URL): url is URL =>
  url?.protocol === 'https:' || url?.protocol === 'http:';

/** The address that a plugin's link opens; empty when it leads to no web page. */
export function getPluginUrl(link: PluginLink): string {
  const { baseUrl, params = [], deepLink, history, sharedKey, sessionKey } = link;
  const base = parseAddress(baseUrl, window.location.href);
  if (!baseUrl || !isWebAddress(base)) return '';

  const query = new URLSearchParams(base.search);
  if (isOwnServer(base.href)) {
    if (link.sendSession) query.set('shared_key', sharedKey || getSharedKey() || '');
    if (link.includeSessionKey) query.set('session_key', sessionKey || getSessionKey() || '');
  }
  const member = new Map<string, unknown>(Object.entries(link.user ?? {}));
  for (const { name, value } of params) {
    const field = member.get(value) ?? null;
    if (field === null) query.delete(name);
    else query.set(name, String(field));
  }

  const path = base.pathname === '/' ? '' : base.pathname;
  // Forms write a blank as "+", which not every server reads in an address.
  const search = query.toString().replaceAll('+', '%20');
  const fragment = deepLink ? (history?.location.hash ?? '') : '';
  return `${base.protocol}//${base.host}${path}${search && `?${search}`}${fragment}`;
}

interface PostLink {
  /** Name of the window or frame that takes the answer. */
  target?: string;
  postUrl: string;
  postParams?: Record<string, string>;
  /** Method of the form; empty for the usual one. */
  submitType?: string;
}

/** Opens an address by sending a form to it. */
export function openPostLink({
  target = '_blank',
  postUrl,
  postParams = {},
  submitType = '',
}: PostLink) {
  const form = document.createElement('form');
  Object.assign(form, { target, method: submitType, action: postUrl, hidden: true });
  for (const [name, value] of Object.entries(postParams)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  // A field called "submit" hides the form's own function.
  HTMLFormElement.prototype.submit.call(form);
  form.remove();
}

interface SignOnAnswer {
  url?: string;
  post_params?: Record<string, string>;
}

interface SignOnLink extends Pick<PostLink, 'target' | 'submitType'> {
  /** Where the server describes the form that signs the member on. */
  src: string;
  /** Ends it before the form is sent: without its frame, the page would open in a new window. */
  signal?: AbortSignal;
}

/** Opens a page that the member is signed on to by a form, and gives the address it was sent to. */
export async function openSSOLink(link: SignOnLink): Promise<string> {
  const { target, src, submitType, signal } = link;
  const answer = await getWirecall().get<SignOnAnswer | null>(src);
  signal?.throwIfAborted();
  const address = parseAddress(answer?.url ?? '');
  if (!isWebAddress(address)) throw new Error('Unable to authenticate');
  // What signs a member on travels encrypted.
  address.protocol = 'https:';
  openPostLink({ target, postUrl: address.href, postParams: answer?.post_params, submitType });
  return address.href;
}
