import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { UgcReportType } from 'app/vantor/hooks/report/mutations/useCreateUGCReport';

export function useReportPost({ post: { id, roomId, user } }: { post: KnownPost }) {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const { isMobile } = useMobileDesktopMedia();
  const reportPost = () =>
    openModal(
      ModalType.ugcReport,
      { title: translate('submit_report'), permanent: 'form', width: isMobile ? '100%' : '32rem' },
      { reportType: UgcReportType.post, roomId, postId: id, reportedUserId: user?.id },
    );
  return { reportPost };
}
