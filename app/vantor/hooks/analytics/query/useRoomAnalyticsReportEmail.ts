import { GET_ROOM_ANALYTICS_REPORT_EMAIL } from 'app/vantor/gql/src/analytics/query/getRoomAnalyticsReportEmail';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';

/** The sections of a room's analytics that can be mailed. */
export const RoomAnalyticsReportType = {
  loopOverview: 'loop_overview',
  loopPageViews: 'loop_page_views',
  mobileDesktopPageViewBreakdown: 'mobile_desktop_page_view_breakdown',
  uniqueUserLoopViews: 'unique_user_loop_views',
  uniqueUserMobileDesktopBreakdown: 'unique_user_mobile_desktop_breakdown',
  visitorMapInformation: 'visitor_map_information',
  popularPosts: 'popular_posts',
  topUsageUsers: 'top_usage_users',
  middleUsageUsers: 'middle_usage_users',
  lowUsageUsers: 'low_usage_users',
  usersEngagedThroughAppEmail: 'users_engaged_through_app_email',
  usersEngagedThroughEmailOnly: 'users_engaged_through_email_only',
  usersNotEngaged: 'users_not_engaged',
} as const;
export type RoomAnalyticsReportType =
  (typeof RoomAnalyticsReportType)[keyof typeof RoomAnalyticsReportType];

interface RoomReport {
  roomId: string | number;
  downloadEnum: RoomAnalyticsReportType;
  email: string;
  /** The month, as "YYYY-MM". */
  date: string;
}

/** Has the server mail one section of a room's figures. */
export function useRoomAnalyticsReportEmail() {
  const request = useReportRequest(GET_ROOM_ANALYTICS_REPORT_EMAIL);
  const getReport = ({ roomId, ...input }: RoomReport) =>
    request({ input: { roomId: parseId(roomId), ...input } });
  return { getReport };
}
