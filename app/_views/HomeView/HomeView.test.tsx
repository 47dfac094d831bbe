import { screen, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { SET_USER_CLIENT_HOMEFEED_SETTINGS } from 'app/vantor/gql/src/users/mutation/setUserClientHomefeedSettings';
import { expect, test } from 'vitest';
import { HomeView } from './HomeView';

const ADA = 1;
const NIGHT_SHIFT = {
  isNewDesign: true,
  content: [{ id: 'a', type: 'richTextContent', props: { textContent: '<p>Night shift</p>' } }],
};

/** The plugins' types and options. */
const plugins: Record<string, [type: string, options?: object]> = {
  'main pane': ['MainPane'],
  frame: ['HomeScreen'],
  'old page': ['HomePage'],
  'new page': ['HomePage', NIGHT_SHIFT],
};

/** What each page shows. The framed ones have no URL here, and say so. */
const texts: Record<string, string> = {
  'main pane': 'Invalid MainPane URL',
  frame: 'Invalid HomeScreen Url',
  'new page': 'Night shift',
  'standard page': 'Welcome to Tarn & Thistle',
};

const expectTab = (name?: string) =>
  waitFor(() => expect(screen.queryByRole('tab', { selected: true })?.textContent).toBe(name));

test.each([
  ['/', ['main pane', 'new page'], 'main pane', undefined],
  ['/notifications', ['main pane'], 'main pane', undefined],
  ['/notifications/', ['main pane'], 'standard page', 'Notifications'],
  ['/home/posts', ['main pane'], 'standard page', 'Home'],
  ['/', ['frame', 'new page'], 'new page', 'Home'],
  ['/', ['frame', 'old page'], 'frame', 'Home'],
  ['/', ['old page', 'new page'], 'standard page', 'Home'],
])('%s with the plugins %j shows the %s, and the tab %s', async (path, active, page, tab) => {
  const { control, render } = await signInAs('jun', { path });
  for (const name of active) control.addPlugin(...(plugins[name] ?? [name]));
  render(<HomeView selectedTab={path.startsWith('/notifications') ? 1 : 0} />);
  await screen.findByText(texts[page] ?? page);
  await expectTab(tab);
});

test.each([
  ['/', 'Notifications'],
  ['/home', 'Home'],
])('for a member who prefers notifications, %s opens the tab %s', async (path, tab) => {
  const { client, render } = await signInAs('ada', { path });
  await client.mutate({
    mutation: SET_USER_CLIENT_HOMEFEED_SETTINGS,
    variables: { input: { userId: ADA, homefeedList: 'notificationList' } },
  });
  render(<HomeView />);
  await expectTab(tab);
});
