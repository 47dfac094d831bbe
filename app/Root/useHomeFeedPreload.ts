import { useApolloClient } from '@apollo/client/react';
import { afterFirstList } from 'app/_helpers/firstList';
import { history } from 'app/_helpers/history';
import { resolveRoute } from 'app/navigation/routing/resolveRoute';
import { screens } from 'app/navigation/routing/screens';
import { preloadPostList } from 'app/vantor/hooks/posts/query/preloadPostList';
import { postponeIcons } from 'lib/icons/iconStore';
import { useEffect } from 'react';
import { PostListType } from '../vantor/hooks/posts/query/postListRequest';

/** The longest that the menu's icons wait for the first posts. */
const ICON_WAIT = 10_000;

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
    const showUnread = query.get('unread') === '1';
    const firstPage = preloadPostList(client, { type: PostListType.home, showUnread });
    // Each icon is a request, and the menu's response may arrive before the list's.
    postponeIcons(
      new Promise<void>((resolve) => {
        void firstPage.then(afterFirstList).then(() => resolve());
        setTimeout(resolve, ICON_WAIT);
      }),
    );
  }, [client]);
}
