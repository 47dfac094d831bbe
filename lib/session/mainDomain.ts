import { parseAddress } from 'lib/address';
import { getBridge, isDesktopApp, isNative } from 'lib/bridge';
import { GENERIC_CUSTOM_APPS, overwriteBuildNamesMap } from 'lib/config';
import { anyLocalStore, localStore, sessionStore } from './storage';

const KEY = 'main_domain';
const LOCAL_DEV_MAIN_DOMAIN = 'http://localhost:8080';

const packageName = () => getBridge()?.buildInfo?.packageName;

/** A phone build whose members choose their organisation's server themselves. */
export const isGenericNativeApp = () =>
  isNative() && GENERIC_CUSTOM_APPS.includes(packageName() ?? '');

/** A developer's switch: the same server on the branch under test. */
export function adjustDomainForBranchTesting(address: string): string {
  const branch = anyLocalStore()?.getItem('testing_branch');
  const { protocol, hostname, port } = parseAddress(address) ?? {};
  if (!branch || !hostname || address === LOCAL_DEV_MAIN_DOMAIN) return address;
  const parts = hostname.split('-');
  const host = parts.length === 2 ? parts[1] : hostname;
  return `${protocol}//${branch}-${host}${port && `:${port}`}`;
}

/** A branded build's server, spelt backwards by its package id. */
export const getDomainNameFromBuildName = (name: string) =>
  `https://${name.split('.').reverse().join('.')}`;

/** Base address of the organisation's server; empty while none is known. */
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

/** A server as people and links name it, as a base address. */
export const toBaseAddress = (server: string) =>
  (/^https?:\/\//.test(server) ? server : `https://${server}`).replace(/\/+$/, '');

export async function setMainDomain(address: string) {
  const full = toBaseAddress(address);
  localStore()?.setItem(KEY, full);
  sessionStore()?.setItem(KEY, full);
}

export function forgetMainDomain() {
  localStore()?.removeItem(KEY);
  sessionStore()?.removeItem(KEY);
}

/** Forgets the chosen server where a member can choose another one. */
export function clearMainDomain() {
  if (isGenericNativeApp() || isDesktopApp()) forgetMainDomain();
}
