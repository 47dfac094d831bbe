import { act, cleanup, fireEvent, render, renderHook, waitFor } from '@testing-library/react';
import { history, Router } from 'app/_helpers/history';
import { ostel } from 'lib/ostel';
import { MEMBER_ID } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  forgetAllWork,
  isWorkKept,
  keepAlso,
  keepInTabOnly,
  removeOldWork,
  useKeptWork,
} from './keptWork';
import { createPlace, PlaceContext, RoutedTabContext } from './places';
import {
  closePlace,
  leaveFreely,
  letPageGo,
  settleAllWork,
  settleDialogs,
  setWorkAside,
  useUnsavedWork,
} from './unsavedWork';

const dialog = createPlace(() => false);
const postDialog = createPlace((path) => path !== '/start');
const close = vi.fn();

function Form({ name, text = `my ${name}` }: { name: string; text?: string }) {
  useUnsavedWork(true, { message: `Lose the ${name}?`, keep: { name, read: () => text } });
  return null;
}

/** Without it, the questions stay open. */
let answer: boolean | undefined;
const questions: string[] = [];

beforeEach(async () => {
  questions.length = 0;
  close.mockClear();
  sessionStorage.setItem(MEMBER_ID, '1');
  await leaveFreely(() => history.push('/start'));
  render(
    <Router
      getUserConfirmation={(message, respond) => {
        questions.push(message);
        if (answer === undefined) return () => questions.splice(questions.indexOf(message), 1);
        respond(answer);
        return () => {};
      }}
    >
      <Form name="post" />
      <Form name="post" text="my other post" />
      <PlaceContext value={dialog}>
        <Form name="badge" />
        <RoutedTabContext value>
          <Form name="alias" />
        </RoutedTabContext>
      </PlaceContext>
      <PlaceContext value={postDialog}>
        <Form name="task" />
      </PlaceContext>
    </Router>,
  );
});

const at = () => history.location.pathname;
const unload = () => fireEvent(window, new Event('beforeunload', { cancelable: true }));

test.each<[string, () => unknown, string[], () => unknown]>([
  ['a link', () => history.push('/next'), ['post', 'alias', 'task'], () => at() === '/next'],
  [
    'signing out',
    () => history.push('/logout'),
    ['post', 'badge', 'alias', 'task'],
    () => at() === '/logout',
  ],
  [
    'closing a dialog',
    () => closePlace(dialog, close),
    ['badge', 'alias'],
    () => close.mock.calls.length,
  ],
  [
    'uncovering the page',
    () => settleDialogs().then((ok) => ok && close()),
    ['task'],
    () => close.mock.calls.length,
  ],
  [
    'switching accounts',
    () => settleAllWork().then((ok) => ok && close()),
    ['post', 'badge', 'alias', 'task'],
    () => close.mock.calls.length,
  ],
])('%s asks once about what it would lose', async (_exit, leave, names, hasLeft) => {
  const asked = names.map((name) => `Lose the ${name}?`);
  answer = false;
  await act(leave);
  expect([questions, Boolean(hasLeft())]).toEqual([asked.slice(0, 1), false]);
  questions.length = 0;
  answer = true;
  await act(leave);
  await waitFor(() => expect([questions, Boolean(hasLeft())]).toEqual([asked, true]));
});

test('another way out replaces the open question', async () => {
  answer = undefined;
  await act(() => void closePlace(dialog, close));
  expect(questions).toEqual(['Lose the badge?']);
  for (const path of ['/next', '/other']) {
    await act(() => void history.push(path));
    expect(questions).toEqual(['Lose the post?']);
  }
  await act(() => void closePlace(dialog, close));
  expect(questions).toEqual(['Lose the badge?']);
});

test('the question goes once the form has been saved', async () => {
  answer = undefined;
  const place = createPlace(() => false);
  const form = render(
    <PlaceContext value={place}>
      <Form name="group" />
    </PlaceContext>,
  );
  await act(() => void closePlace(place, close));
  expect(questions).toEqual(['Lose the group?']);
  form.unmount();
  expect(questions).toEqual([]);
  expect(close).not.toHaveBeenCalled();
});

const open = (name: string) => renderHook(() => useKeptWork(name, '')).result.current;

test('a session that ends keeps the work for the same member, who may not get signed out', () => {
  const key = `${getMainDomain()} 1`;
  // As the release before did.
  localStorage.setItem('kept-work', JSON.stringify({ [key]: { post: ['from another tab'] } }));
  removeOldWork();
  act(setWorkAside);
  act(setWorkAside);
  expect(unload()).toBe(false);
  letPageGo();
  expect(unload()).toBe(true);
  sessionStorage.setItem(MEMBER_ID, '2');
  expect(open('post')).toBeUndefined();
  sessionStorage.setItem(MEMBER_ID, '1');
  const opened = ['post', 'post', 'post', 'badge'].map(open);
  expect(opened).toEqual(['my post', 'my other post', 'from another tab', 'my badge']);
});

/** What forms of these names open with on the tab's next page. */
async function openNext(...names: string[]) {
  vi.resetModules();
  const { keptWork } = await import('./keptWork');
  return names.map((name) => {
    const work = keptWork(name, '');
    const kept = work.read();
    work.forget();
    return kept;
  });
}

const keptIn = (store: Storage) => Object.keys(store).some((key) => key.startsWith('keptWork '));

/** As if the browser showed another tab, or this one again. */
function setHidden(isHidden: boolean) {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden);
  fireEvent(document, new Event('visibilitychange'));
}

test('a hidden page has a copy of its work that only its tab can read, until it is seen', async () => {
  const form = render(<Form name="room" text="Ide" />);
  for (const text of ['Idea', 'Ideas']) {
    form.rerender(<Form name="room" text={text} />);
    setHidden(true);
    expect([keptIn(localStorage), keptIn(sessionStorage)]).toEqual([false, true]);
    if (text === 'Idea') setHidden(false);
    else
      expect([open('room'), ...(await openNext('room', 'room'))]).toEqual([
        undefined,
        'Ideas',
        undefined,
      ]);
  }
  setHidden(false);
  expect(isWorkKept()).toBe(false);
});

test('a hidden page also copies what it renders a moment later', async () => {
  vi.useFakeTimers();
  cleanup();
  setHidden(true);
  render(<Form name="room" />);
  vi.runOnlyPendingTimers();
  expect(await openNext('room')).toEqual(['my room']);
});

test('a hidden page drops its copy once the work is saved, and hands it over if the session ends', () => {
  vi.useFakeTimers();
  const form = render(<Form name="room" />);
  setHidden(true);
  form.unmount();
  vi.runOnlyPendingTimers();
  expect(open('room')).toBeUndefined();
  act(setWorkAside);
  setHidden(false);
  expect(['badge', 'badge'].map(open)).toEqual(['my badge', undefined]);
});

test('a page that ends keeps what saves itself, and the rest unless the browser has asked', async () => {
  const read = () => 'my comment';
  renderHook(() => useUnsavedWork(true, { before: 'sessionEnd', keep: { name: 'comment', read } }));
  const leave = () => {
    fireEvent(window, new Event('pagehide'));
    setHidden(true);
  };
  leave();
  setHidden(false);
  fireEvent(window, new Event('pageshow'));
  expect(isWorkKept(), 'back in the same page').toBe(false);
  leave();
  expect(await openNext('comment', 'badge')).toEqual(['my comment', 'my badge']);
  fireEvent(window, new Event('pageshow'));
  unload();
  leave();
  expect(await openNext('comment', 'badge')).toEqual(['my comment', undefined]);
});

test('pages that end together keep the work of each, whatever they see of one another', async () => {
  vi.resetModules();
  const otherPage = await import('./keptWork');
  const { getItem } = Storage.prototype;
  const late = vi.spyOn(Storage.prototype, 'getItem').mockImplementation(function (
    this: Storage,
    key,
  ) {
    return this === localStorage ? null : getItem.call(this, key);
  });
  keepAlso('post', 'mine');
  otherPage.keepAlso('post', 'theirs');
  late.mockRestore();
  expect(['post', 'post'].map(open)).toEqual(['mine', 'theirs']);
});

test('keeps each text that has lost its form, even while the device has no room', () => {
  const { setItem } = Storage.prototype;
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (
    this: Storage,
    ...item
  ) {
    if (this === localStorage) throw new DOMException('Full', 'QuotaExceededError');
    setItem.apply(this, item);
  });
  keepAlso('post', 'one');
  full.mockRestore();
  keepAlso('post', 'two');
  expect([open('post'), open('post'), open('post')]).toEqual(['one', 'two', undefined]);
});

test('a start removes what nobody has come back for in three days', () => {
  const now = vi.spyOn(Date, 'now');
  const day = 24 * 60 * 60 * 1000;
  now.mockReturnValue(0);
  keepAlso('post', 'old');
  now.mockReturnValue(day);
  keepAlso('badge', 'newer');
  now.mockReturnValue(3 * day);
  sessionStorage.setItem(MEMBER_ID, '2');
  removeOldWork();
  sessionStorage.setItem(MEMBER_ID, '1');
  expect(['post', 'badge'].map(open)).toEqual([undefined, 'newer']);
});

test('work lives where the session does, and signing out on purpose leaves none', () => {
  keepAlso('post', 'in the browser');
  keepInTabOnly();
  expect([keptIn(localStorage), isWorkKept()]).toEqual([false, true]);
  forgetAllWork();
  expect(isWorkKept()).toBe(false);

  keepAlso('post', 'before the setting');
  ostel().appSettings = { prefer_session_storage: 1 };
  keepAlso('post', 'in the tab');
  removeOldWork();
  expect([keptIn(localStorage), open('post')]).toEqual([false, 'in the tab']);
});

test('the phone app finds the copy of a hidden page at its next start, once', async () => {
  window.deviceBridge = {} as never;
  fireEvent(window, new Event('pageshow'));
  render(<Form name="room" />);
  setHidden(true);
  sessionStorage.clear();
  sessionStorage.setItem(MEMBER_ID, '1');
  expect(open('room')).toBeUndefined();
  expect(await openNext('room', 'room')).toEqual(['my room', undefined]);
  delete window.deviceBridge;
});
