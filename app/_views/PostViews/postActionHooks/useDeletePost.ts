import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useDeletePost as useDeletePostMutation } from 'app/vantor/hooks/posts/mutations/useDeletePost';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';

/** Once the cached post is deleted, `GonePost` leaves its URL or closes its dialog. */
export function useDeletePost({ post }: { post: KnownPost }) {
  const { deletePost } = useDeletePostMutation();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const isSeries = useRecurringEventsEnabled() && post.recurring?.isRecurring;

  const remove = async (isRecurringTemplateSaveType: boolean) => {
    const { data } = await deletePost({ postId: post.id, isRecurringTemplateSaveType });
    return data?.deletePost.deleted;
  };
  const confirmAction = () => remove(false);
  const deleteAll = async (close: () => void) => {
    if (await remove(true)) close();
  };

  const confirmPost = () =>
    openModal(
      ModalType.confirmAction,
      { title: translate('delete_post') },
      {
        message: translate('delete_post_question'),
        confirmButtonText: translate('delete_post'),
        confirmAction,
      },
    );
  const confirmEvent = () =>
    openModal(
      ModalType.confirmAction,
      { title: translate('delete_event_title') },
      {
        message: translate('delete_event_question'),
        confirmButtonText: translate('delete_one_event'),
        confirmAction,
        thirdButtonText: translate('delete_all_events'),
        thirdAction: deleteAll,
      },
    );
  return { openDeletePostModal: isSeries ? confirmEvent : confirmPost };
}
