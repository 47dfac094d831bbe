import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useDisableComments } from 'app/vantor/hooks/posts/mutations/useDisableComments';
import { useEnableComments } from 'app/vantor/hooks/posts/mutations/useEnableComments';

export function useEnableCommentsToggle({ post }: { post: KnownPost }) {
  const { enableComments } = useEnableComments({ postId: post.id });
  const { disableComments } = useDisableComments({ postId: post.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const toggleEnableComments = useSingleFlight(async () => {
    const changed = post.prohibitComments
      ? (await enableComments()).data?.enableComments
      : (await disableComments()).data?.disableComments;
    if (!changed) return;
    enqueueSnackbar(translate(changed.prohibitComments ? 'comments_disabled' : 'comments_enabled'));
  });
  return { toggleEnableComments };
}
