/*
 * Feeds pushes to the handler on a fake phone and compares three effects: the badge number, the
 * opened URLs and the number of toasts. A second table checks the version comparison that decides
 * whether a push is read in the legacy way.
 */
import type { History } from 'app/_helpers/history';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../../e2e/fakeBridge';
import { handlePushNotification } from './handlePushNotification';
import { compareVersionNumbers } from './legacyPush';
import type { PushMessage } from './PushMessage';

let phone: FakeBridge;
const push = vi.fn();
const enqueueSnackbar = vi.fn(() => '');
// The mocks are shared by all tests and `receive` reads every call they hold, so calls from an
// earlier case would be counted again.
beforeEach(() => {
  push.mockClear();
  enqueueSnackbar.mockClear();
});

/**
 * The default is newer than 3.0.0, which turns the legacy reading off. It also needs a numeric
 * comparison, as "10" sorts before "3" as text.
 */
function receive(data: PushMessage, version = '10.0.0') {
  phone = installFakeBridge({ version });
  const pushNotification = window.deviceBridge?.push?.init({});
  if (!pushNotification) throw new Error('The fake phone has no pushes');
  const history = { push, location: { pathname: '/here' } } as unknown as History;
  handlePushNotification({ data, pushNotification, enqueueSnackbar, history });
  return {
    badge: phone.calls.find(([name]) => name === 'push.setBadgeNumber')?.[1],
    opened: push.mock.calls.flat(),
    toasts: enqueueSnackbar.mock.calls.length,
  };
}

const open = { foreground: true };
/**
 * A legacy value: `msgcnt` gives a badge of 4, and the whole string, query included, is opened.
 */
const id = '/posts/7?msgcnt=4';

test.each<[string, PushMessage, ReturnType<typeof receive>, version?: string]>([
  [
    'shows a toast while the app is open',
    { message: 'Hi', count: 2, additionalData: { ...open, content_url: '/posts/7' } },
    { badge: 2, opened: [], toasts: 1 },
  ],
  [
    'shows no toast when its content is already open',
    { message: 'Hi', count: 2, additionalData: { ...open, content_url: '/here' } },
    { badge: 2, opened: [], toasts: 0 },
  ],
  [
    'only updates the badge when it has no message',
    { count: 3, additionalData: { ...open, content_url: '/posts/7' } },
    { badge: 3, opened: [], toasts: 0 },
  ],
  [
    'opens its content when tapped, and clears the badge if it has no count',
    { message: 'Hi', additionalData: { content_url: '/posts/7' } },
    { badge: 0, opened: ['/posts/7'], toasts: 0 },
  ],
  ['without a URL does not navigate', { message: 'Hi' }, { badge: 0, opened: [], toasts: 0 }],
  [
    'takes URL and count from the legacy field on an old build',
    { message: 'Hi', additionalData: { id } },
    { badge: 4, opened: [id], toasts: 0 },
    '2.9.1',
  ],
  [
    'ignores the legacy field on a newer build',
    { message: 'Hi', count: 1, additionalData: { id, content_url: '/posts/8' } },
    { badge: 1, opened: ['/posts/8'], toasts: 0 },
  ],
])('a push %s', (_, data, outcome, version) => {
  // Cases without a version pass undefined, so `receive` uses its default.
  expect(receive(data, version)).toEqual(outcome);
});

// Components compare as numbers, so 2.10 is above 2.9. With equal beginnings the longer version is
// higher, so 1.0 is below 1.0.0.
test.each([
  ['2.10', '2.9', 1],
  ['2.9.1', '3.0.0', -1],
  ['1.0', '1.0.0', -1],
  ['1.0.0', '1.0', 1],
  ['1.2', '1.2', 0],
  ['2.x', '3.0', Number.NaN],
  ['', '3.0', Number.NaN],
])('version %s against %s', (a, b, result) => {
  // `toBe` compares with `Object.is`, so an expected NaN matches NaN.
  expect(compareVersionNumbers(a, b)).toBe(result);
});
