import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useEffect, useEffectEvent } from 'react';
import { pathBeforePost } from './pathBeforePost';

interface GonePostProps {
  /** A deleted post redirects to its list, an inaccessible one to the home feed. */
  reason: 'post_deleted' | 'err_removed';
  onGone?: () => void;
}

/** Redirects away from a post that the member can no longer read, with a toast saying why. */
export function GonePost({ reason, onGone }: GonePostProps) {
  // The raw route parameter: links to a post may have a title slug after the id.
  const { postId } = useRouteParams();
  const { enqueueSnackbar } = useSnackbar();
  const { setShouldRefetchList } = useSplitPaneActions();
  const message = useTranslate({ id: reason });
  const leave = useEffectEvent(() => {
    enqueueSnackbar(message);
    // Search results are JSON, so the change to the cached post doesn't reach them.
    if (history.location.pathname.startsWith(routes.search)) setShouldRefetchList(true);
    if (onGone) onGone();
    else if (reason === 'err_removed') void history.replace(routes.explicitHome);
    else if (postId) void history.replace(pathBeforePost(history.location, postId));
  });
  useEffect(() => leave(), []);
  return null;
}
