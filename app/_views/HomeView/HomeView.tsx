import { useHistory } from 'app/_helpers/history';
import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import { HomePostList } from 'app/_views/ListViews/HomePostList';
import { OpenPost } from 'app/_views/PostViews/OpenPost';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { routes } from 'app/navigation/routes';
import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { useMainPanePlugin } from 'app/vantor/hooks/plugins/kinds/useMainPanePlugin';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { useUserClientSettings } from 'app/vantor/hooks/user/query/useUserClientSettings';
import { Spinner } from 'lib/components/Loaders';
import { useAppSettings } from 'lib/ui';
import { DefaultHomeView } from './DefaultHomeView';
import { MainPane } from './pluginViews';

type Tab = 0 | 1;
const NOTIFICATIONS = 1;

/** The tab selected by the URL; on the root path, the member's preferred tab. */
function useTab(selectedTab: Tab): Tab | undefined {
  const { pathname } = useHistory().location;
  const { data: settings, loading, isOverdue } = useUserClientSettings();
  if (pathname !== routes.home) return selectedTab;
  if (loading && !isOverdue) return undefined;
  return settings.homefeedList === 'notificationList' ? NOTIFICATIONS : selectedTab;
}

/** URLs of a list or a post show it even if the organisation has a main pane plugin. */
const isListPath = (pathname: string) =>
  pathname.includes(`${routes.notifications}/`) || pathname.includes(routes.posts);

interface HomeViewProps {
  selectedTab?: Tab;
}

/** The home screen: the feed and notifications, with the open post or home page beside them. */
export function HomeView(props: HomeViewProps) {
  const { app_name } = useAppSettings();
  return (
    <>
      <title>{app_name}</title>
      <Panes {...props} />
    </>
  );
}

function Panes({ selectedTab = 0 }: HomeViewProps) {
  const tab = useTab(selectedTab);
  const { isValidPostId, isDraftList } = usePostRouting();
  const { pathname } = useHistory().location;
  const { isMainPainActive, loading } = useMainPanePlugin();

  if (!isListPath(pathname)) {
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
