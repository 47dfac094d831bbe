import type { GetAppAnalyticsQuery } from 'app/vantor/gql/generated/operations';
import { GET_APP_ANALYTICS } from 'app/vantor/gql/src/analytics/query/getAppAnalytics';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useEffect } from 'react';

const POLL_INTERVAL_MS = 5000;

/** The last 7 days, the last 30 days, or a custom range. */
export const ReportType = { week: 'week', month: 'month', date: 'date' } as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];

export interface ReportPeriod {
  reportType: ReportType;
  /** The custom range, as "YYYY-MM-DD". */
  fromDate?: string;
  toDate?: string;
}

export interface ChartSeries {
  categories: string[];
  /** One per category. */
  values: number[];
}

export type AppAnalytics = Partial<
  Omit<GetAppAnalyticsQuery['getAppAnalytics'], 'dailyActivity'> & {
    dailyActivity: Record<'activeUsers' | 'loggedInUsers' | 'contentCreators', ChartSeries> | null;
  }
>;

const none: AppAnalytics = {};

/** The organisation's figures. Polls while the server compiles them, and after a failure. */
export function useAppAnalytics({ reportType, fromDate, toDate }: ReportPeriod) {
  const { loading, error, refetch, startPolling, stopPolling, ...result } = useRevalidatedQuery(
    GET_APP_ANALYTICS,
    { variables: { input: { type: reportType, fromDate, toDate } }, fetchPolicy: 'cache-first' },
  );
  const data = (result.data?.getAppAnalytics ?? none) as AppAnalytics;
  const isAvailable = data.status === 'available';

  useEffect(() => {
    if (isAvailable) return;
    startPolling(POLL_INTERVAL_MS);
    return stopPolling;
  }, [isAvailable, startPolling, stopPolling]);

  return { loading, error, data, refetch };
}
