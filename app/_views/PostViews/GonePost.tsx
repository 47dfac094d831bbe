import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useEffect, useEffectEvent } from 'react';
import { addressBeforePost } from './addressBeforePost';

interface GonePostProps {
  reason: 'post_deleted' | 'err_removed';
  /** The post that the address leaves; without it the member is led home. */
  postId?: number;
  onGone?: () => void;
}

/** Leads away from a post that the member can't read any more, and says why. */
export function GonePost({ reason, postId, onGone }: GonePostProps) {
  const { enqueueSnackbar } = useSnackbar();
  const message = useTranslate({ id: reason });
  const leave = useEffectEvent(() => {
    enqueueSnackbar(message);
    if (onGone) onGone();
    else
      void history.replace(
        postId ? addressBeforePost(history.location, `${postId}`) : routes.explicitHome,
      );
  });
  useEffect(() => leave(), []);
  return null;
}
