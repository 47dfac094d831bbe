import { faDownload } from '@fortawesome/free-solid-svg-icons';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import { useTranslation } from 'app/_translate/TranslationContext';
import { iconInStyle } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';

const icon = iconInStyle('regular', faDownload);

/** Asks for an address and has a report mailed to it. Build `onRequest` on `useReportRequest`. */
export function DownloadButton({ onRequest }: { onRequest: (email: string) => unknown }) {
  const label = useTranslation().translate('email_csv');
  const { openDownloadReport } = useMailedReport();
  return (
    <Button
      tertiary
      width="auto"
      rightIcon={icon}
      title={label}
      aria-label={label}
      onClick={() => openDownloadReport(onRequest)}
    />
  );
}
