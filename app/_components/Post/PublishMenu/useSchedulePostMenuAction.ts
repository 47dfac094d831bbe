import { faClock } from '@fortawesome/free-regular-svg-icons';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslate } from 'app/_translate';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useInFlightAttachments } from '../InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from '../PostContext/PostContext';
import { useScheduledPost } from './useScheduledPost';

/** Opens the schedule dialog, provided that the draft could be published as it is. */
export function useSchedulePostMenuAction() {
  const { saved, isScheduledPost, validatePost, getSeenNews } = usePostContextState();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { setPostSchedule } = useScheduledPost();
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();
  const label = useTranslate({ id: isScheduledPost ? 'edit_post_schedule' : 'schedule' });
  const title = useTranslate({ id: 'schedule_post' });
  const uploadsPending = useTranslate({ id: 'schedule_uploads_pending' });
  const failed = useTranslate({ id: 'action_failed' });

  async function onSchedulePostClick() {
    if (hasPendingFileUploads) return enqueueError(uploadsPending);
    const seen = getSeenNews();
    const isValid = await validatePost().catch((error) => {
      markHandled(error);
      enqueueError(failed);
    });
    if (!isValid) return;
    openModal(
      ModalType.schedulePost,
      { title, width: '28.125rem' },
      {
        updatePostSchedule: (seconds) => setPostSchedule(seconds, seen),
        scheduledTime: saved?.scheduledTime,
        postId: saved?.id,
      },
    );
  }

  const schedulePost: ActionMenuItem = {
    id: 'schedulePost',
    label,
    icon: faClock,
    active: false,
    onClick: onSchedulePostClick,
  };
  return { schedulePost, onSchedulePostClick };
}
