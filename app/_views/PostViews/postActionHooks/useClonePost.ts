import { AddPostType } from 'app/_components/Post/AddPostType';
import { useRefetchDrafts } from 'app/_components/Post/PostContext/useRefetchDrafts';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import { useSavingToast } from 'app/_components/ToastNotifications/useSavingToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useClonePost as useClonePostMutation } from 'app/vantor/hooks/posts/mutations/useClonePost';

/** Copies a post into a new draft and opens that in the composer. */
export function useClonePost({ post }: { post: KnownPost }) {
  const mutation = useClonePostMutation({ postId: post.id });
  const openComposer = useOpenComposer();
  const refetchDrafts = useRefetchDrafts();
  const { closeSnackbar } = useSnackbar();
  const message = useTranslation().translate('cloning_post');
  const { displayMessage } = useSavingToast({ message, triggerOnCallback: true });

  const clonePost = async () => {
    const toast = displayMessage();
    const { data } = await mutation.clonePost().finally(() => closeSnackbar(toast));
    if (!data) return;
    const clone = data.clonePost;
    refetchDrafts();
    openComposer(clone.isPrivate ? AddPostType.Private : AddPostType.Regular, clone);
  };
  return { clonePost };
}
