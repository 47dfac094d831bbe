import { act, fireEvent, render, renderHook, waitFor } from '@testing-library/react';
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

test('a reload keeps what saves itself, whatever else it may lose', () => {
  const read = () => 'my comment';
  renderHook(() => useUnsavedWork(true, { before: 'sessionEnd', keep: { name: 'comment', read } }));
  fireEvent(window, new Event('pagehide'));
  fireEvent(window, new Event('pageshow'));
  expect(open('comment'), 'back in the same page').toBeUndefined();
  fireEvent(window, new Event('pagehide'));
  expect(['comment', 'post'].map(open)).toEqual(['my comment', undefined]);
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

const keptOnDevice = () => Object.keys(localStorage).filter((key) => key.startsWith('keptWork '));

test('work lives where the session does, and signing out on purpose leaves none', () => {
  keepAlso('post', 'in the browser');
  keepInTabOnly();
  expect([keptOnDevice(), isWorkKept()]).toEqual([[], true]);
  forgetAllWork();
  expect(isWorkKept()).toBe(false);

  keepAlso('post', 'before the setting');
  ostel().appSettings = { prefer_session_storage: 1 };
  keepAlso('post', 'in the tab');
  removeOldWork();
  expect([keptOnDevice(), open('post')]).toEqual([[], 'in the tab']);
});
