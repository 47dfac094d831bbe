import { dayjs } from 'app/_helpers/dayjs';
import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useDashboardState } from 'app/_views/Dashboards/useDashboardState';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import {
  type EngagementMethodType,
  type UserViewToggleType,
  useAnalyticsDashboard,
  type ViewToggleType,
} from 'app/vantor/hooks/dashboards/query/useAnalyticsDashboard';

export const MONTH_FORMAT = 'YYYY-MM';

interface AnalyticsState {
  /** The month shown. */
  date: string;
  pageView: ViewToggleType;
  viewsByBrowser: ViewToggleType;
  userPageView: UserViewToggleType;
  engagementMethod: EngagementMethodType;
}

const DEFAULT_INITIAL_STATE: AnalyticsState = {
  date: dayjs().subtract(1, 'month').format(MONTH_FORMAT),
  pageView: 'overall',
  viewsByBrowser: 'overall',
  userPageView: 'top',
  engagementMethod: 'appEmail',
};

/** A stable default, since a list starts over whenever its array changes. */
const NONE: readonly never[] = [];

export const [withAnalyticsContextProvider, useAnalyticsContext] = createDashboardContext(() => {
  const { roomId } = useRoomPostListContext();
  const [state, set] = useDashboardState(DEFAULT_INITIAL_STATE);
  const { data, ...query } = useAnalyticsDashboard({ roomId, date: state.date });
  const band = data?.userPageViews?.[state.userPageView];
  return {
    ...query,
    roomId,
    date: state.date,
    pageViewType: state.pageView,
    viewsByBrowserType: state.viewsByBrowser,
    userPageViewType: state.userPageView,
    engagementMethodType: state.engagementMethod,
    postsCount: data?.postsCount ?? 0,
    commentsCount: data?.commentsCount ?? 0,
    attachmentsCount: data?.attachmentsCount ?? 0,
    pageViews: data?.pageViews?.[state.pageView] ?? {},
    viewsByBrowser: data?.viewsByBrowser?.[state.viewsByBrowser] ?? NONE,
    userPageViews: { range: band?.range ?? 0, users: band?.users ?? NONE },
    userEngagementMethod: data?.userEngagementMethod?.[state.engagementMethod] ?? NONE,
    mostViewedPosts: data?.mostViewedPosts ?? NONE,
    mostViewedAttachments: data?.mostViewedAttachments ?? NONE,
    mapData: data?.mapData ?? NONE,
    onSetDate: set.date,
    onSetPageView: set.pageView,
    onSetViewByBrowser: set.viewsByBrowser,
    onSetUserPageView: set.userPageView,
    onSetEngagementMethod: set.engagementMethod,
  };
});
