import {
  faBookmark,
  faClone,
  faEnvelope,
  faFlag,
  faShareFromSquare,
  faStar,
  faTrashCan,
} from '@fortawesome/free-regular-svg-icons';
import {
  faBookmark as faBookmarkSolid,
  faBoxArchive,
  faFeather,
  faStar as faStarSolid,
} from '@fortawesome/free-solid-svg-icons';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useClonePost } from './useClonePost';
import { useCreatePrivateMessageToAuthor } from './useCreatePrivateMessageToAuthor';
import { useDeletePost } from './useDeletePost';
import { useEnableCommentsToggle } from './useEnableCommentsToggle';
import { useReportPost } from './useReportPost';
import type { PostWithEmail } from './useSendPostClientEmail';
import { useSendPostClientEmail } from './useSendPostClientEmail';
import { useSharePost } from './useSharePost';
import { useToggleArchivePost } from './useToggleArchivePost';
import { useToggleBookmark } from './useToggleBookmark';
import { useToggleFeaturePost } from './useToggleFeaturePost';

/** Every item that a post's menus can offer. The ids also name stored show/hide settings. */
export function usePostActionHookMenuItems({ post, userEmail }: PostWithEmail) {
  const { translate } = useTranslation();
  const { bookmarked, archived, featured, prohibitComments } = post;
  return {
    bookmarkPostItem: {
      id: 'bookmarkPost',
      label: translate(bookmarked ? 'post_action_unbookmark' : 'post_action_bookmark'),
      icon: bookmarked ? faBookmarkSolid : faBookmark,
      active: bookmarked,
      onClick: useToggleBookmark({ post }).toggleBookmark,
    },
    createPrivateMessageItem: {
      id: 'createPrivateMessage',
      label: translate('message_author'),
      icon: faFeather,
      onClick: useCreatePrivateMessageToAuthor({ post }).createPrivateMessage,
    },
    sendEmailToClientItem: {
      id: 'sendEmailToClient',
      label: translate('email_author'),
      icon: faEnvelope,
      onClick: useSendPostClientEmail({ post, userEmail }).sendEmailToClient,
    },
    clonePostItem: {
      id: 'clonePost',
      label: translate('post_action_clone'),
      icon: faClone,
      onClick: useClonePost({ post }).clonePost,
    },
    archivePostItem: {
      id: 'archivePost',
      label: translate(archived ? 'post_action_unarchive' : 'post_action_archive'),
      icon: faBoxArchive,
      active: archived,
      onClick: useToggleArchivePost({ post }).openArchivePostModal,
    },
    featurePostItem: {
      id: 'featurePost',
      label: translate(featured ? 'post_action_unfeature' : 'post_action_feature'),
      icon: featured ? faStarSolid : faStar,
      active: featured,
      onClick: useToggleFeaturePost({ post }).openFeaturePostModal,
    },
    deletePostItem: {
      id: 'deletePost',
      label: translate('delete_post'),
      icon: faTrashCan,
      onClick: useDeletePost({ post }).openDeletePostModal,
    },
    toggleEnableCommentsItem: {
      id: 'toggleEnableComments',
      label: translate('post_action_comments'),
      isToggle: true,
      active: !prohibitComments,
      onClick: useEnableCommentsToggle({ post }).toggleEnableComments,
    },
    sharePostItem: {
      id: 'sharePost',
      label: translate('share_this_post'),
      icon: faShareFromSquare,
      onClick: useSharePost({ post }).createPrivateMessageWithShareLink,
    },
    reportPostItem: {
      id: 'reportPost',
      label: translate('post_action_report'),
      icon: faFlag,
      onClick: useReportPost({ post }).reportPost,
    },
  } satisfies Record<string, ActionMenuItem>;
}
