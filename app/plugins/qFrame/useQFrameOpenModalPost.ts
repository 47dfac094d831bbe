/*
 * Answers an iframe's message by looking up the post it names and choosing between the author's
 * profile, an error message and the post dialog. The handler is memoised and registered through
 * useQFrame, and whatever the lookup throws ends in one catch that shows it as an error.
 */
import { useOpenPostModal } from 'app/_components/Modals/useOpenPostModal';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLazyPost } from 'app/vantor/hooks/posts/query/useLazyPost';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useCallback } from 'react';
import { QFrameAction, type QFrameHandler } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Lets an iframe open a post in a dialog. A profile's post opens its author's profile. */
export function useQFrameOpenModalPost() {
  const { getPost } = useLazyPost();
  const { openPostModal } = useOpenPostModal();
  const { openUserProfileModal } = useOpenUserProfileModal();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const errorText = useErrorText();

  const open = useCallback<QFrameHandler>(
    async ({ e }) => {
      try {
        // The number 12 and the string '12' reach the parser as the same text, and a missing value
        // arrives as 'undefined' rather than as a non-string.
        const postId = parseOptionalId(String(e.data.value));
        // Thrown rather than shown here, so that an unusable id takes the same path as a failed
        // query.
        if (postId === null) throw new PhraseError('framed_post_unknown');
        const data = await getPost({ postId });
        const post = data?.getPost;
        if (!post) return;
        // Checked before `deleted`, so a deleted profile post still opens its author's profile.
        // Without a user it falls through to the branches below.
        if (post.form?.type === 'profile' && post.user) {
          openUserProfileModal({ userId: post.user.id });
        } else if (post.deleted) enqueueError(translate('framed_post_deleted'));
        else openPostModal({ postId: post.id });
      } catch (error) {
        markHandled(error);
        enqueueError(errorText(error));
      }
    },
    [getPost, openPostModal, openUserProfileModal, enqueueError, translate, errorText],
  );
  useQFrame(QFrameAction.openModalPost, open);
}
