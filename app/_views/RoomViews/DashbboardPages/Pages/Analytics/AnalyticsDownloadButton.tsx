import { DownloadButton } from 'app/_components/SharedDashboardComponents/DownloadButton';
import {
  type RoomAnalyticsReportType,
  useRoomAnalyticsReportEmail,
} from 'app/vantor/hooks/analytics/query/useRoomAnalyticsReportEmail';
import { useAnalyticsContext } from './AnalyticsContext';

/** Mails one section of the month shown. */
export function AnalyticsDownloadButton({
  downloadEnum,
}: {
  downloadEnum: RoomAnalyticsReportType;
}) {
  const { roomId, date } = useAnalyticsContext();
  const { getReport } = useRoomAnalyticsReportEmail();
  return (
    <DownloadButton
      secondary
      onRequest={(email) => getReport({ roomId, email, downloadEnum, date })}
    />
  );
}
