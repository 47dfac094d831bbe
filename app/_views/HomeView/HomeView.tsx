import { useHistory } from 'app/_helpers/history';
import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import { HomePostList } from 'app/_views/ListViews/HomePostList';
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { routes } from 'app/navigation/routes';
import { SplitPane } from 'app/navigation/SplitPane';
import { useMainPanePlugin } from 'app/vantor/hooks/plugins/kinds/useMainPanePlugin';
import { PostListType } from 'app/vantor/hooks/posts';
import { useUserClientSettings } from 'app/vantor/hooks/user';
import { Spinner } from 'lib/components/Loaders';
import { DefaultHomeView } from './DefaultHomeView';
import { MainPane } from './pluginViews';

type Tab = 0 | 1;
const NOTIFICATIONS = 1;

/** The tab that the address shows; where it names none, the one that the member wants to see first. */
function useTab(selectedTab: Tab): Tab | undefined {
  const { pathname } = useHistory().location;
  const { data: settings, loading } = useUserClientSettings();
  if (pathname !== routes.home) return selectedTab;
  if (loading) return undefined;
  return settings.homefeedList === 'notificationList' ? NOTIFICATIONS : selectedTab;
}

/** Addresses that ask for a list or a post keep them, whatever else an organisation shows as its home. */
const asksForList = (pathname: string) =>
  pathname.includes(`${routes.notifications}/`) || pathname.includes(routes.posts);

/** What a member sees first: the home feed and the notifications, and beside them what is open. */
export function HomeView({ selectedTab = 0 }: { selectedTab?: Tab }) {
  const tab = useTab(selectedTab);
  const { isValidPostId, isDraftList } = usePostRouting();
  const { pathname } = useHistory().location;
  const { isMainPainActive, loading } = useMainPanePlugin();

  if (!asksForList(pathname)) {
    if (loading) return <Spinner size={90} />;
    if (isMainPainActive) return <MainPane />;
  }

  const list = isDraftList ? (
    <GenericPostList type={PostListType.drafts} />
  ) : (
    <HomePostList selectedTab={tab} />
  );
  const details = isValidPostId ? <OpenPost /> : !isDraftList && <DefaultHomeView />;
  return <SplitPane listComponent={list} detailsComponent={details} />;
}
