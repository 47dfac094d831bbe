import { GET_TRAINING_DASHBOARD_REPORT } from 'app/vantor/gql/src/dashboards/query/getTrainingDashboardReport';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';

/** Has a room's training mailed as a CSV file. Room 0 stands for all courses. */
export function useTrainingDashboardReport({ roomId }: { roomId: string | number }) {
  const request = useReportRequest(GET_TRAINING_DASHBOARD_REPORT);
  const getReport = ({ email }: { email: string }) =>
    request({ input: { roomId: parseId(roomId), email } });
  return { getReport };
}
