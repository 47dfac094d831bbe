/*
 * Maps the action of a framed page's message to the code that handles it. `dispatchMessage` looks
 * the action up and falls back to a console warning if there is no entry. `useQFrame` filters the
 * messages before they get here, and catches what a handler throws.
 */
import { isNative } from 'lib/bridge';
import { getDevice } from 'lib/device';
import { handleBridgewayInAppBrowserOpen } from './openInBrowser';
import { handelOpenSystemFile } from './openSystemFile';
import { QFrameAction, type QFrameHandler } from './QFrameAction';
import { reply } from './reply';
import { handleGetItem, handleSetItem } from './storage';

const DEVICE_CODES = { MOBILE: 1, TABLET: 2, DESKTOP: 3 };

/**
 * The reply carries the table of codes as well, so a page needs no copy of it.
 */
const handleGetDeviceInfo: QFrameHandler = ({ e }) =>
  reply(e, {
    return: 'deviceInfo',
    plugin: e.data.plugin,
    value: { ...DEVICE_CODES, device: getDevice(), isNative: isNative(), isExternal: false },
  });

/**
 * Sends no reply, so a page that waits for one gets none.
 */
const defaultCallback: QFrameHandler = ({ e }) =>
  console.warn(`${e.data.action} in qFrame has not been implemented yet.`, e.data, e.source);

/** These have their own listeners, or need none. */
const IGNORED_ACTIONS = [
  QFrameAction.adjustStatusBarOverlay,
  QFrameAction.changeHash,
  QFrameAction.changeUrl,
  QFrameAction.headerUpdate,
  QFrameAction.openModalPost,
  QFrameAction.sendPrivateMessage,
  QFrameAction.triggerTrainingComplete,
  'ready',
  'size',
  'callback',
  'response',
  '',
];

/**
 * Unlike a plain object, a Map has no inherited keys, so an action named `toString` finds nothing
 * and ends in the warning.
 */
const messageMap = new Map<unknown, QFrameHandler>([
  [QFrameAction.bridgewayInAppBrowserOpen, handleBridgewayInAppBrowserOpen],
  [QFrameAction.getDeviceInfo, handleGetDeviceInfo],
  [QFrameAction.getItem, handleGetItem],
  [QFrameAction.openSystemFile, handelOpenSystemFile],
  [QFrameAction.setItem, handleSetItem],
  ...IGNORED_ACTIONS.map((action) => [action, () => {}] as const),
]);

export const dispatchMessage: QFrameHandler = ({ e }) =>
  (messageMap.get(e.data.action) ?? defaultCallback)({ e });
