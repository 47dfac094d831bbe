import { faChevronRight, faComment, faFlag, faRss } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { history } from 'app/_helpers/history';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { settleDialogs } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { routes } from 'app/navigation/routes';
import { useUGCReportingPlugin } from 'app/plugins/UGCReporting/useUGCReportingPlugin';
import { UgcReportType } from 'app/vantor/hooks/report/mutations/useCreateUGCReport';
import { useSubscribeToUser } from 'app/vantor/hooks/user/mutations/useSubscribeToUser';
import { useUnsubscribeFromUser } from 'app/vantor/hooks/user/mutations/useUnsubscribeFromUser';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { flushSync } from 'react-dom';
import { useProfileContext } from '../ProfileContext/ProfileContext';

interface Props {
  user: Profile;
}

export function ProfileSubscribeButton({ user: { id: userId, subscribed } }: Props) {
  const { subscribeToUser } = useSubscribeToUser({ userId });
  const { unsubscribeFromUser } = useUnsubscribeFromUser({ userId });
  return (
    <FollowButton
      width="auto"
      quaternary={!subscribed}
      rightIcon={faRss}
      text={<Translate id={subscribed ? 'subscribed' : 'subscribe'} />}
      onClick={() => isSecondClick() || (subscribed ? unsubscribeFromUser() : subscribeToUser())}
    />
  );
}

/** Opens the composer with a private post to the member. */
export function SendMessageButton({ user: { id, displayName, avatarSrc } }: Props) {
  const { toggleRightDrawer } = useProfileContext();
  const { closeAllModals } = useModal();
  const label = useTranslation().translate('send_private_post_to', { name: displayName });
  const openComposer = toggleRightDrawer?.({
    open: true,
    type: RightDrawerType.addPost,
    drawerProps: {
      type: AddPostType.Private,
      preFilledPost: { privatePostRecipients: [{ id, displayName, avatarSrc }] },
    },
  });
  return (
    <IconButton
      secondary
      width="2.5rem"
      title={label}
      onClick={async (event) => {
        if (!(await settleDialogs())) return;
        openComposer?.(event);
        closeAllModals();
      }}
    >
      <Icon icon={faComment} />
    </IconButton>
  );
}

export function ViewAllPostsButton({ user: { id, displayName } }: Props) {
  const { closeAllModals } = useModal();
  return (
    <WrappingButton
      tertiary
      withBorder
      rightIcon={faChevronRight}
      text={<Translate id="view_all_posts_and_comments" extraProps={{ displayName }} />}
      onClick={async () => {
        if (!(await settleDialogs())) return;
        // First, so that nothing in them is asked about again.
        flushSync(closeAllModals);
        void history.push(`${routes.search}?adv_members=${id}`, { reset: true });
      }}
    />
  );
}

export function ReportProfileButton({ user }: Props) {
  const { isPluginActive } = useUGCReportingPlugin();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const { isMobile } = useMobileDesktopMedia();
  if (!isPluginActive) return null;

  const report = () =>
    openModal(
      ModalType.ugcReport,
      { title: translate('submit_report'), permanent: 'form', width: isMobile ? '100%' : '32rem' },
      { reportType: UgcReportType.profile, reportedUserId: user.id },
    );
  return (
    <Button
      tertiary
      withBorder
      rightIcon={faFlag}
      text={<Translate id="report_profile_content" />}
      onClick={report}
    />
  );
}

const FollowButton = styled(Button)`
  padding-left: 0.75rem;
`;

const WrappingButton = styled(Button)`
  height: auto;
  overflow-wrap: anywhere;
`;

export const IconButton = styled(Button)`
  flex: none;
  padding: 0;
`;
