import { GET_ENGAGEMENT_ANALYTICS_DASHBOARD_REPORT } from 'app/vantor/gql/src/dashboards/query/getEngagementAnalyticsDashboardReport';
import type { ReportPeriod } from 'app/vantor/hooks/analytics/query/useAppAnalytics';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';

/** Has the server mail the organisation's figures for a period. */
export function useEngagementAnalyticsDashboardReport() {
  const request = useReportRequest(GET_ENGAGEMENT_ANALYTICS_DASHBOARD_REPORT);
  const getReport = (input: ReportPeriod & { email: string }) => request({ input });
  return { getReport };
}
