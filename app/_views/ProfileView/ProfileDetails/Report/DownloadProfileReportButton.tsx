import { faFileDownload } from '@fortawesome/free-solid-svg-icons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Translate, useTranslate } from 'app/_translate';
import { useProfileReport } from 'app/vantor/hooks/rooms/query/useProfileReport';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { constructProfileXLS } from './constructProfileXLS';

export function DownloadProfileReportButton({ user }: { user: Profile }) {
  const { isMobile } = useMobileDesktopMedia();
  const { getProfileReport } = useProfileReport();
  const { enqueueError } = useErrorSnackbar();
  const failure = useTranslate({ id: 'profile_report_failed' });
  const [isBusy, setBusy] = useState(false);
  if (isMobile) return null;

  const download = async () => {
    if (isBusy) return;
    setBusy(true);
    try {
      const { getProfileReport: report } = await getProfileReport({ userId: user.id });
      await constructProfileXLS(report);
    } catch (error) {
      markHandled(error);
      enqueueError(failure);
    }
    setBusy(false);
  };
  return (
    <Button
      tertiary
      withBorder
      loading={isBusy}
      rightIcon={faFileDownload}
      text={<Translate id="download_profile_report" />}
      onClick={download}
    />
  );
}
