import { useApolloClient } from '@apollo/client/react';
import { history } from 'app/_helpers/history';
import { resolveAddress } from 'app/navigation/routing/resolveAddress';
import { screens } from 'app/navigation/routing/screens';
import { PostListType } from 'app/vantor/hooks/posts';
import { preloadPostList } from 'app/vantor/hooks/posts/query/preloadPostList';
import { useEffect } from 'react';

function isHomeFeedShown() {
  const destination = resolveAddress(history.location.pathname);
  return 'route' in destination && destination.route.screen === 'HomeView';
}

// Whoever starts on the home feed gets its code beside the settings document.
if (isHomeFeedShown()) void screens.HomeView.preload();

/** Brings the home feed's first posts beside the member's own record, not after it. */
export function useHomeFeedPreload() {
  const client = useApolloClient();
  useEffect(() => {
    if (!isHomeFeedShown()) return;
    const query = new URLSearchParams(history.location.search);
    preloadPostList(client, { type: PostListType.home, showUnread: query.get('unread') === '1' });
  }, [client]);
}
