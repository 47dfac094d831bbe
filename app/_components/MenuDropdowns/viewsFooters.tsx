import { faBell, faCloudArrowDown } from '@fortawesome/free-solid-svg-icons';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useRenotifyPostUsers } from 'app/vantor/hooks/notifications/mutations/useRenotifyPostUsers';
import { useSendPostViewsReport } from 'app/vantor/hooks/posts/mutations/useSendPostViewsReport';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

/** Asks for an address, and has the post's views mailed to it. */
export function SendDownloadCSVButton({ postId }: { postId: number }) {
  const { sendPostViewsReport } = useSendPostViewsReport({ postId });
  const { openSendReport } = useMailedReport();
  const request = async (email: string) =>
    (await sendPostViewsReport(email)).data?.sendPostViewsReport;
  return (
    <CSVButton type="button" onClick={() => openSendReport(request)}>
      <Glyph icon={faCloudArrowDown} />
      CSV
    </CSVButton>
  );
}

interface UnreadFooterProps {
  postId: number;
  /** Null for the post's own list. */
  commentId: number | null;
  roomId: number;
  showCSVDownload: boolean;
}

/** The report and, for administrators, a reminder to those who haven't read yet. */
export function UnreadFooter({ postId, commentId, roomId, showCSVDownload }: UnreadFooterProps) {
  const mayNotify = useIsRoomAdmin({ roomId });
  const { renotifyPostUsers } = useRenotifyPostUsers({ postId, commentId });
  const { enqueueSnackbar } = useSnackbar();
  const notify = async () => {
    const { data } = await renotifyPostUsers();
    if (data?.renotifyPostUsers) enqueueSnackbar(<Translate id="unread_members_notified" />);
  };
  return (
    <>
      {showCSVDownload && <SendDownloadCSVButton postId={postId} />}
      {mayNotify && (
        <NotifyBar onClick={notify}>
          <Translate id="notify_all_unread_users" />
          <Glyph icon={faBell} />
        </NotifyBar>
      )}
    </>
  );
}

const CSVButton = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  width: 100%;
  height: 2.5rem;
  border: 0;
  background: none;
  color: inherit;
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  cursor: pointer;

  &:hover,
  &:focus-visible {
    outline: none;
    background: ${({ theme }) => theme.color.neutral[500]};
  }
`;

const NotifyBar = styled(Button)`
  gap: 0.5rem;
  width: 100%;
  height: 2.5rem;
  padding: 0 0.75rem;
  border-radius: 0;

  &:focus-visible {
    outline: 2px solid currentcolor;
    outline-offset: -4px;
  }
`;
