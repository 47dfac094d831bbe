import { faFlag, faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { MoreButton } from 'app/_components/Buttons/MoreButton';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUGCReportingPlugin } from 'app/plugins/UGCReporting/useUGCReportingPlugin';
import {
  useDeletePostComment,
  useDiscardCommentDraft,
} from 'app/vantor/hooks/posts/mutations/commentMutations';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { UgcReportType } from 'app/vantor/hooks/report/mutations/useCreateUGCReport';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useCommentedPost } from './CommentedPostContext';
import { useCommentContext } from './editing/CommentContext';
import { ModeTypes } from './editing/commentState';
import { useCommentEditing } from './editing/GlobalCommentContext';
import { useSetCommentMode } from './editing/useSetCommentMode';

/** The menu of the enclosing comment, for its author and for moderators. */
export function CommentMoreButton() {
  const { saved } = useCommentContext();
  const { archived, isModerator } = useCommentedPost();
  const { data: member } = useUser();
  const isEntitled = isModerator || saved.user.id === member?.id;
  return isEntitled && !archived && <Menu comment={saved} />;
}

const Menu = ({ comment }: { comment: PostComment }) => (
  <div>
    <MoreButton items={useCommentMoreButtonItems(comment)} />
  </div>
);

function useCommentMoreButtonItems(comment: PostComment): ActionMenuItem[] {
  const { translate } = useTranslation();
  const setCommentMode = useSetCommentMode();
  const { isPluginActive } = useUGCReportingPlugin();
  // The ids of edit and report are swapped, but stored show/hide settings refer to them.
  const edit = {
    id: 'reportComment',
    label: translate('edit_comment'),
    icon: faPencil,
    onClick: () => setCommentMode(ModeTypes.edit),
  };
  const remove = {
    id: 'deleteComment',
    label: translate('delete_comment'),
    icon: faTrashCan,
    onClick: useDeleteComment(comment),
  };
  const report = {
    id: 'editComment',
    label: translate('report_comment'),
    icon: faFlag,
    onClick: useReportComment(comment),
  };
  if (comment.draft) return [remove];
  return isPluginActive ? [edit, remove, report] : [edit, remove];
}

function useDeleteComment({ id, draft }: PostComment) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { deletePostComment } = useDeletePostComment();
  const discardCommentDraft = useDiscardCommentDraft();
  const { getSnapshot, close } = useCommentEditing();

  async function confirmAction() {
    // An open draft has a queue, whose save in flight must not follow the deletion.
    const writing = draft && getSnapshot().edits.get(id);
    if (writing) await writing.discard();
    else await (draft ? discardCommentDraft(id) : deletePostComment({ commentId: id }));
    close(id);
  }
  return () =>
    openModal(
      ModalType.confirmAction,
      { title: translate('delete_comment') },
      {
        message: translate('delete_comment_message'),
        confirmButtonText: translate('delete_comment'),
        confirmAction,
      },
    );
}

function useReportComment({ id, postId, user }: PostComment) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { isMobile } = useMobileDesktopMedia();
  return () =>
    openModal(
      ModalType.ugcReport,
      { title: translate('submit_report'), permanent: 'form', width: isMobile ? '100%' : '32rem' },
      { reportType: UgcReportType.comment, postId, commentId: id, reportedUserId: user.id },
    );
}
