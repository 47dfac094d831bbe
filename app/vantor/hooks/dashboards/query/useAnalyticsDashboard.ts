import { GET_ANALYTICS_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/getAnalyticsDashboard';
import type { ChartSeries } from 'app/vantor/hooks/analytics/query/useAppAnalytics';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export type ViewToggleType = 'overall' | 'unique';
export type UserViewToggleType = 'top' | 'middle' | 'low';
export type EngagementMethodType = 'appEmail' | 'email' | 'notEngaged';

/** A post or a file. */
export interface ViewedEntry {
  id: number;
  name: string;
  views: number;
  /** A path inside the app. */
  href: string;
}

export interface UserEntry {
  id: number;
  displayName: string;
  views: number;
  avatarSrc?: string | null;
  alias?: string;
}

type AnalyticsDashboard = Partial<{
  postsCount: number;
  commentsCount: number;
  attachmentsCount: number;
  pageViews: Partial<Record<ViewToggleType, Partial<ChartSeries>>>;
  viewsByBrowser: Partial<Record<ViewToggleType, { name: string; y: number }[]>>;
  mostViewedPosts: ViewedEntry[];
  mostViewedAttachments: ViewedEntry[];
  mapData: { latitude: number; longitude: number; deviations: number }[];
  userPageViews: Partial<Record<UserViewToggleType, { range?: number; users?: UserEntry[] }>>;
  userEngagementMethod: Partial<Record<EngagementMethodType, UserEntry[]>>;
}>;

/** A room's figures for a month given as "YYYY-MM". Each month is fetched once per session. */
export function useAnalyticsDashboard({ roomId, date }: { roomId: string | number; date: string }) {
  const { loading, error, data, refetch } = useQuery(GET_ANALYTICS_DASHBOARD, {
    variables: { input: { roomId: parseId(roomId), date } },
    notifyOnNetworkStatusChange: true,
    context: { refetchOnReconnect: false },
  });
  const dashboard = data?.getAnalyticsDashboard as AnalyticsDashboard | undefined;
  return { loading, error, data: dashboard, refetch };
}
