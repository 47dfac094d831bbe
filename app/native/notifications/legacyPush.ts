import { getBridge } from 'lib/bridge';
import type { PushMessage } from './PushMessage';

/** The first Android build that receives the URL and the badge count in separate fields. */
const OWN_FIELDS_SINCE = '3.0.0';

/** Older Android builds carry both in `additionalData.id`. */
export function normalizePush(data: PushMessage): PushMessage {
  const { platform, buildInfo } = getBridge() ?? {};
  const isLegacy = compareVersionNumbers(buildInfo?.version ?? '', OWN_FIELDS_SINCE) === -1;
  if (platform !== 'android' || !isLegacy) return data;
  const url = data.additionalData?.id;
  return {
    ...data,
    count: Number(getParameterByName('msgcnt', url ?? '')) || 0,
    additionalData: { ...data.additionalData, content_url: url },
  };
}

const isPositiveInteger = (text: string) => /^\d+$/.test(text);

/** 1, -1 or 0 if `a` is higher than, lower than or equal to `b`. NaN if either is malformed. */
export function compareVersionNumbers(a: string, b: string): number {
  const [first, second] = [a.split('.'), b.split('.')];
  if (![...first, ...second].every(isPositiveInteger)) return Number.NaN;
  for (const [index, component] of first.entries()) {
    const other = second[index];
    if (other === undefined) return 1;
    const difference = Number(component) - Number(other);
    if (difference) return Math.sign(difference);
  }
  return second.length > first.length ? -1 : 0;
}

/** A query parameter's value; null without the parameter. */
function getParameterByName(name: string, url = window.location.href): string | null {
  const query = url.replace(/#.*/, '').replace(/^[^?&]*[?&]/, '');
  return new URLSearchParams(query).get(name);
}
