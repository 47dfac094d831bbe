import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { DEFAULT_DASHBOARD_PAGE } from 'app/_views/ListViews/RoomPostListContext/roomUrl';

/** The dashboard page in the URL. A `page` parameter without a value asks for none. */
export function useRoomDashboardRouting() {
  const { page: value = DEFAULT_DASHBOARD_PAGE } = useLocationSearchParams().search;
  const page = String(value ?? '');
  return { isValidPage: page !== '', page };
}
