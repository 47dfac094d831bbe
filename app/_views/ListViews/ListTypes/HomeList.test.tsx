import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HomeList } from './HomeList';

const update = vi.hoisted(() => vi.fn());

vi.mock('app/_helpers/hooks/useUpdateSearchParams', () => ({
  useUpdateSearchParams: () => ({ update }),
}));
vi.mock('app/_helpers/hooks/useQueryParams', () => ({ useQueryParams: () => ({}) }));
vi.mock('app/_translate', () => ({ useTranslate: () => '' }));
vi.mock('app/vantor/hooks/posts/subscriptions/useAllPostsReadHomefeedSubscriptions', () => ({
  useAllPostsReadHomefeedSubscriptions: () => ({}),
}));
vi.mock('app/vantor/hooks/posts/subscriptions/usePostPublishedInHomefeedSubscription', () => ({
  usePostPublishedInHomefeedSubscription: () => ({}),
}));
vi.mock('app/plugins/HomeFeedApps/HomeFeedApps', () => ({ HomeFeedApps: () => null }));
vi.mock('./PostList/PostList', () => ({ PostList: () => null }));
vi.mock('../FilterComponents/FilterInput', () => ({
  FilterPlace: () => null,
  FilterInput: ({ onChange }: { onChange: (text: string) => void }) => (
    <input onChange={({ target }) => onChange(target.value)} />
  ),
}));
vi.mock('../FilterComponents/UnreadControls', () => ({
  UnreadControls: ({ onUnreadChange }: { onUnreadChange: (isOn: boolean) => void }) => (
    <button type="button" onClick={() => onUnreadChange(true)} />
  ),
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  update.mockClear();
});

test.each([
  ['waits', () => {}, ['q']],
  ['leaves', (unmount: () => void) => unmount(), []],
  ['turns on the unread filter', () => fireEvent.click(screen.getByRole('button')), ['unread']],
])('a member types a filter and %s', (_, next, keysWritten) => {
  const { unmount } = render(<HomeList />);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'kiln' } });
  next(unmount);
  act(() => void vi.runAllTimers());
  expect(update.mock.calls.map(([{ key }]) => key)).toEqual(keysWritten);
});
