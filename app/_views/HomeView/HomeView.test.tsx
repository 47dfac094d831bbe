import { render } from '@testing-library/react';
import type { SplitPaneProps } from 'app/navigation/SplitPane/SplitPane';
import { expect, test, vi } from 'vitest';
import { HomeView } from './HomeView';

interface Plugin {
  type: string;
  typeSpecificProps?: object;
}

const given = vi.hoisted(() => ({ pathname: '/', plugins: [] as Plugin[], homefeedList: '' }));

vi.mock('app/_helpers/history', () => ({ useHistory: () => ({ location: given }) }));
vi.mock('app/vantor/hooks/user/query/useUserClientSettings', () => ({
  useUserClientSettings: () => ({ data: given }),
}));
vi.mock('app/vantor/hooks/plugins/query/usePlugins', () => ({
  usePlugins({ type }: Plugin) {
    const data = given.plugins.filter((plugin) => plugin.type === type);
    return { data, isPluginActive: data.length > 0 };
  },
}));
vi.mock('app/navigation/SplitPane/SplitPane', () => ({
  SplitPane: ({ listComponent, detailsComponent }: SplitPaneProps) => (
    <p>
      {listComponent}, {detailsComponent}
    </p>
  ),
}));
vi.mock('app/_views/PostViews/usePostRouting', () => ({ usePostRouting: () => ({}) }));
vi.mock('app/_views/PostViews/OpenPost', () => ({}));
vi.mock('app/_views/ListViews/GenericPostList', () => ({}));
vi.mock('app/_views/ListViews/HomePostList', () => ({
  HomePostList: ({ selectedTab }: { selectedTab: number }) => (selectedTab ? 'inbox' : 'feed'),
}));
vi.mock('./HomeDetails', () => ({ default: () => 'welcome' }));
vi.mock('./pluginViews', () => ({
  MainPane: () => 'main pane',
  HomePage: () => 'blocks',
  HomeScreen: () => 'frame',
}));

const mainPane = { type: 'MainPane' };
const frame = { type: 'HomeScreen' };
const oldPage = { type: 'HomePage' };
const newPage = { type: 'HomePage', typeSpecificProps: { isNewDesign: true } };

test.each([
  ['/', [mainPane, newPage], 'postList', 'main pane'],
  ['/notifications', [mainPane], 'postList', 'main pane'],
  ['/notifications/', [mainPane], 'postList', 'inbox, welcome'],
  ['/home/posts', [mainPane], 'postList', 'feed, welcome'],
  ['/', [frame, newPage], 'postList', 'feed, blocks'],
  ['/', [frame, oldPage], 'postList', 'feed, frame'],
  ['/', [oldPage, newPage], 'postList', 'feed, welcome'],
  ['/', [], 'notificationList', 'inbox, welcome'],
  ['/home', [], 'notificationList', 'feed, welcome'],
])('%s with the plugins %j and %s first shows: %s', (pathname, plugins, homefeedList, shown) => {
  Object.assign(given, { pathname, plugins, homefeedList });
  const selectedTab = pathname.startsWith('/notifications') ? 1 : 0;
  expect(render(<HomeView selectedTab={selectedTab} />).container.textContent).toBe(shown);
});
