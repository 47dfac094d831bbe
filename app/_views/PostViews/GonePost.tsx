import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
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
  const message = useTranslate({ id: reason });
  const leave = useEffectEvent(() => {
    enqueueSnackbar(message);
    if (onGone) onGone();
    else if (reason === 'err_removed') void history.replace(routes.explicitHome);
    else if (postId) void history.replace(pathBeforePost(history.location, postId));
  });
  useEffect(() => leave(), []);
  return null;
}
