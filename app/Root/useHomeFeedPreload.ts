import { useApolloClient } from '@apollo/client/react';
import { history } from 'app/_helpers/history';
import { resolveRoute } from 'app/navigation/routing/resolveRoute';
import { screens } from 'app/navigation/routing/screens';
import { PostListType } from 'app/vantor/hooks/posts';
import { preloadPostList } from 'app/vantor/hooks/posts/query/preloadPostList';
import { useEffect } from 'react';

function isHomeFeedShown() {
  const destination = resolveRoute(history.location.pathname);
  return 'route' in destination && destination.route.screen === 'HomeView';
}

// When starting on the home feed, load its chunk in parallel with the settings request.
if (isHomeFeedShown()) void screens.HomeView.preload();

/** Prefetches the home feed's first posts in parallel with the user query. */
export function useHomeFeedPreload() {
  const client = useApolloClient();
  useEffect(() => {
    if (!isHomeFeedShown()) return;
    const query = new URLSearchParams(history.location.search);
    preloadPostList(client, { type: PostListType.home, showUnread: query.get('unread') === '1' });
  }, [client]);
}
