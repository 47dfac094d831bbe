import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ReactNode } from 'react';
import { useModal } from './ModalContext';
import { ModalType } from './ModalType';

/**
 * Asks for an email address and requests a report for it. `request` must report its own failure,
 * as every `useAction` does.
 */
export function useMailedReport() {
  const { openModal, closeModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  /** For a post's reports: waits for `request`, which resolves to whether a mail will be sent. */
  const openSendReport = (request: (email: string) => Promise<boolean | null | undefined>) => {
    const onSubmit = async ({ email }: { email: string }) => {
      if (await request(email)) enqueueSnackbar(translate('report_will_arrive', { email }));
    };
    openModal(ModalType.sendReport, {}, { onSubmit });
  };

  /** For large reports: closes at once, without waiting for `request`. */
  const openDownloadReport = (request: (email: string) => unknown, title?: ReactNode) => {
    let isRequested = false;
    const onClick = (email: string) => {
      if (isRequested) return;
      isRequested = true;
      request(email);
      closeModal();
      enqueueSnackbar(<Translate id="generating_report_msg" />, {
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
      });
    };
    const frame = { title: title || <Translate id="email_csv" /> };
    openModal(ModalType.downloadReport, frame, { onClick });
  };

  return { openSendReport, openDownloadReport };
}
