import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useFeaturePost } from 'app/vantor/hooks/posts/mutations/useFeaturePost';
import { useUnFeaturePost } from 'app/vantor/hooks/posts/mutations/useUnFeaturePost';
import { useRefetchLists } from '../useRefetchLists';

export function useToggleFeaturePost({ post: { id: postId, featured } }: { post: KnownPost }) {
  const { featurePost } = useFeaturePost({ postId });
  const { unFeaturePost } = useUnFeaturePost({ postId });
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const refetchLists = useRefetchLists();

  const confirmAction = async () => {
    await (featured ? unFeaturePost() : featurePost());
    enqueueSnackbar(translate(featured ? 'post_has_been_unfeatured' : 'post_has_been_featured'));
    refetchLists('featuredPosts');
  };
  const openFeaturePostModal = () => {
    const title = translate(featured ? 'post_unfeature' : 'post_feature');
    const message = translate(
      featured ? 'unfeature_post_confirmation' : 'feature_post_confirmation',
    );
    openModal(
      ModalType.confirmAction,
      { title },
      { message, confirmButtonText: title, confirmAction },
    );
  };
  return { openFeaturePostModal };
}
