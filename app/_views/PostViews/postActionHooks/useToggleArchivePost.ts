import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { PostDialogContext } from 'app/_components/Post/PostDialogContext';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useArchivePost } from 'app/vantor/hooks/posts/mutations/useArchivePost';
import { useUnArchivePost } from 'app/vantor/hooks/posts/mutations/useUnArchivePost';
import { PostListType, roomListKeys } from 'app/vantor/hooks/posts/query/postListRequest';
import { use } from 'react';
import { useRefetchLists } from '../useRefetchLists';

export function useToggleArchivePost({ post }: { post: KnownPost }) {
  const { archivePost } = useArchivePost({ postId: post.id });
  const { unArchivePost } = useUnArchivePost({ postId: post.id });
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const isInDialog = use(PostDialogContext) !== null;
  const { leaveGoneItem } = useSplitPaneActions();
  const refetchLists = useRefetchLists();
  const { home, featuredPosts, privatePosts } = PostListType;
  const lists = post.room ? [home, featuredPosts, ...roomListKeys(post.room.id)] : [privatePosts];

  const archive = async () => {
    const { key } = history.location;
    await archivePost();
    refetchLists(...lists);
    enqueueSnackbar(translate('post_has_been_archived'));
    const isStillOpen = !isInDialog && history.location.key === key;
    if (isStillOpen) leaveGoneItem();
  };
  const restore = async () => {
    await unArchivePost();
    refetchLists(...lists);
    enqueueSnackbar(translate('post_has_been_unarchived'));
  };
  const openArchivePostModal = () => {
    const title = translate(post.archived ? 'restore_post' : 'post_archive');
    openModal(
      ModalType.confirmAction,
      { title },
      {
        message: translate(post.archived ? 'post_restore_question' : 'post_archive_question'),
        confirmButtonText: title,
        confirmAction: post.archived ? restore : archive,
      },
    );
  };
  return { openArchivePostModal };
}
