import { getBridge } from 'lib/bridge';
import type { PushMessage } from './PushMessage';

/** The first version of the Android build that gets address and badge count in fields of their own. */
const OWN_FIELDS_SINCE = '3.0.0';

/** Older Android builds carry both in `additionalData.id`. */
export function normalizePush(data: PushMessage): PushMessage {
  const { platform, buildInfo } = getBridge() ?? {};
  const isLegacy = compareVersionNumbers(buildInfo?.version ?? '', OWN_FIELDS_SINCE) === -1;
  if (platform !== 'android' || !isLegacy) return data;
  const address = data.additionalData?.id;
  return {
    ...data,
    count: Number(getParameterByName('msgcnt', address ?? '')) || 0,
    additionalData: { ...data.additionalData, content_url: address },
  };
}

const isPositiveInteger = (text: string) => /^\d+$/.test(text);

/** 1, -1 or 0 as the first version is higher, lower or the same; no number when one can't be read. */
export function compareVersionNumbers(a: string, b: string): number {
  const [first, second] = [a.split('.'), b.split('.')];
  if (![...first, ...second].every(isPositiveInteger)) return Number.NaN;
  for (const [place, component] of first.entries()) {
    const other = second[place];
    if (other === undefined) return 1;
    const difference = Number(component) - Number(other);
    if (difference) return Math.sign(difference);
  }
  return second.length > first.length ? -1 : 0;
}

/** A query parameter's value; null without the parameter. */
export function getParameterByName(name: string, url = window.location.href): string | null {
  const query = url.replace(/#.*/, '').replace(/^[^?&]*[?&]/, '');
  return new URLSearchParams(query).get(name);
}
