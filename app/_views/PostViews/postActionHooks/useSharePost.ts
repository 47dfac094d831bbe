import { AddPostType } from 'app/_components/Post/AddPostType';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useResponseContent } from './useResponseContent';

/** Sharing starts a private post with a link, which the member then addresses. */
export function useSharePost({ post }: { post: KnownPost }) {
  const content = useResponseContent(post);
  const openComposer = useOpenComposer();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const createPrivateMessageWithShareLink = () => {
    openComposer(AddPostType.Private, { content });
    enqueueSnackbar(translate('share_needs_permission'));
  };
  return { createPrivateMessageWithShareLink };
}
