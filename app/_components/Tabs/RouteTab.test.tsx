import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { RouteTab } from './RouteTab';
import { TabContextProvider, TabPanel } from './TabContext';
import { Tabs } from './Tabs';

const onTabChange = vi.fn();
const tabs = (defaultSelected: number, onClick?: () => unknown) => (
  <TabContextProvider defaultSelected={defaultSelected}>
    <Tabs>
      <RouteTab id="posts" label="Posts" onTabChange={onTabChange} />
      <RouteTab id="members" label="Members" onTabChange={onTabChange} onClick={onClick} />
    </Tabs>
    <TabPanel value={0}>All posts</TabPanel>
    <TabPanel value={1}>All members</TabPanel>
  </TabContextProvider>
);

test.each([
  ['has no onClick', undefined, 'All members'],
  ['returns undefined', () => undefined, 'All members'],
  ['returns true', () => true, 'All members'],
  ['returns false', () => false, 'All posts'],
])('shows the right panel after a click on a tab that %s', async (_, onClick, shown) => {
  await renderAs('ada', tabs(0, onClick));
  fireEvent.click(await screen.findByRole('tab', { name: 'Members' }));
  expect(screen.getByRole('tabpanel').textContent).toBe(shown);
  expect(onTabChange.mock.calls).toEqual(shown === 'All members' ? [['members']] : []);
  onTabChange.mockClear();
});

test('defaultSelected overrides the selection, and arrow keys cross the wrappers', async () => {
  const { rerender } = await renderAs('ada', tabs(0));
  const [posts, members] = await screen.findAllByRole('tab');
  posts?.focus();
  fireEvent.keyDown(posts as HTMLElement, { key: 'ArrowRight' });
  expect(document.activeElement).toBe(members);
  fireEvent.click(members as HTMLElement);
  rerender(tabs(1));
  rerender(tabs(0));
  expect(screen.getByRole('tabpanel').textContent).toBe('All posts');
});
