import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useEffect, useEffectEvent } from 'react';
import { addressBeforePost } from './addressBeforePost';

interface GonePostProps {
  /** A deleted post gives way to its list, one that is refused to the home feed. */
  reason: 'post_deleted' | 'err_removed';
  onGone?: () => void;
}

/** Leads away from a post that the member can't read any more, and says why. */
export function GonePost({ reason, onGone }: GonePostProps) {
  // As the address spells it: links to a post may carry its title behind the number.
  const { postId } = useRouteParams();
  const { enqueueSnackbar } = useSnackbar();
  const message = useTranslate({ id: reason });
  const leave = useEffectEvent(() => {
    enqueueSnackbar(message);
    if (onGone) onGone();
    else if (reason === 'err_removed') void history.replace(routes.explicitHome);
    else if (postId) void history.replace(addressBeforePost(history.location, postId));
  });
  useEffect(() => leave(), []);
  return null;
}
