import { LocalStorageKey } from 'app/_helpers/hooks/useLocalStorage';
import type { QFrameHandler, QFrameMessage } from './QFrameAction';
import { reply } from './reply';

/** Iframes share local storage with the app. Earlier releases have copied all cookies there. */
const isAppKey = (key: string) =>
  Object.values<string>(LocalStorageKey).includes(key) ||
  /^tmp-((oauth2-|sso-)?redirect|info_message)/.test(key) ||
  document.cookie.split('; ').some((cookie) => cookie.startsWith(`${key}=`));

/** Always contains a hyphen, which the session keys' names don't. */
function keyOf({ namespaceId, name }: QFrameMessage) {
  const key = `${namespaceId}-${name}`;
  if (isAppKey(key)) throw new Error(`${key} is reserved`);
  return key;
}

/** In characters. Browsers allow about five million; the rest is for what members have written. */
const SHARE_OF_FRAMES = 4_000_000;

export const handleSetItem: QFrameHandler = ({ e }) => {
  const key = keyOf(e.data);
  const value = JSON.stringify(e.data.value ?? null);
  const others = Object.entries(window.localStorage).filter(([other]) => other !== key);
  if ([...others, [key, value]].join().length > SHARE_OF_FRAMES) throw new Error('No room is left');
  window.localStorage.setItem(key, value);
  reply(e, { message: `Value set for ${key}` });
};

export const handleGetItem: QFrameHandler = ({ e }) => {
  const { name, namespaceId } = e.data;
  const key = keyOf(e.data);
  const value: unknown = JSON.parse(window.localStorage.getItem(key) ?? 'null');
  reply(e, { key, value, name, namespaceId });
};
