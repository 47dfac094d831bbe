import { getBridge, isDesktopApp, isNative } from 'lib/bridge';
import { GENERIC_CUSTOM_APPS, overwriteBuildNamesMap } from 'lib/config';
import { parseUrl } from 'lib/url';
import { anyLocalStore, localStore, sessionStore, store } from './storage';

const KEY = 'main_domain';
const LOCAL_DEV_MAIN_DOMAIN = 'http://localhost:8080';

const packageName = () => getBridge()?.buildInfo?.packageName;

/** A phone build whose members choose their organisation's server themselves. */
export const isGenericNativeApp = () =>
  isNative() && GENERIC_CUSTOM_APPS.includes(packageName() ?? '');

/** Development aid: rewrites a server URL to the deployment of the `testing_branch`. */
function adjustDomainForBranchTesting(url: string): string {
  const branch = anyLocalStore()?.getItem('testing_branch');
  const { protocol, hostname, port } = parseUrl(url) ?? {};
  if (!branch || !hostname || url === LOCAL_DEV_MAIN_DOMAIN) return url;
  const parts = hostname.split('-');
  const host = parts.length === 2 ? parts[1] : hostname;
  return `${protocol}//${branch}-${host}${port && `:${port}`}`;
}

/** A branded build's server URL: its package id reversed. */
const getDomainNameFromBuildName = (name: string) =>
  `https://${name.split('.').reverse().join('.')}`;

/** Base URL of the organisation's server; empty while it is unknown. */
export function getMainDomain(): string {
  const stored = localStore()?.getItem(KEY) || sessionStore()?.getItem(KEY);
  if (stored) return adjustDomainForBranchTesting(stored);
  if (isNative()) {
    const build = packageName();
    if (!build || isGenericNativeApp()) return '';
    return overwriteBuildNamesMap[build] ?? getDomainNameFromBuildName(build);
  }
  void setMainDomain(window.location.origin);
  return window.location.origin;
}

/** Normalises a server name to a base URL: https by default, no trailing slash. */
export const toBaseUrl = (server: string) =>
  (/^https?:\/\//.test(server) ? server : `https://${server}`).replace(/\/+$/, '');

export async function setMainDomain(url: string) {
  const full = toBaseUrl(url);
  store(localStore(), KEY, full);
  store(sessionStore(), KEY, full);
}

export function forgetMainDomain() {
  localStore()?.removeItem(KEY);
  sessionStore()?.removeItem(KEY);
}

/** Clears the stored server, but only in apps where the member can choose another one. */
export function clearMainDomain() {
  if (isGenericNativeApp() || isDesktopApp()) forgetMainDomain();
}
