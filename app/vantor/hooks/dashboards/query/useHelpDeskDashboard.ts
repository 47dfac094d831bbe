import { GET_HELP_DESK_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/getHelpDeskDashboard';
import { useLastData } from 'app/vantor/hooks/shared/useLastData';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export const AssigneeType = { assigned: 'assigned', open: 'open', closed: 'closed' } as const;
export type AssigneeType = keyof typeof AssigneeType;

export interface CountRow {
  id: string | number;
  name?: string;
  label?: string;
  count?: number;
  /** The list of these tickets. It already has a query string. */
  href?: string;
}

interface HelpDeskDashboard {
  summary?: { id: string; count: number }[];
  status?: CountRow[];
  urgency?: CountRow[];
  category?: CountRow[];
  assignees?: Partial<Record<AssigneeType, CountRow[]>>;
  /** Absent while the room keeps the default fields. */
  customMaps?: { fieldName: string; fieldMap: CountRow[] }[] | null;
}

/** A room's ticket figures for the last `daysBack` days; 0 for all time. */
export function useHelpDeskDashboard({ roomId, daysBack }: { roomId: number; daysBack: number }) {
  const { loading, error, data, refetch } = useQuery(GET_HELP_DESK_DASHBOARD, {
    variables: { input: { roomId, daysBack } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const read = (response = data) =>
    response && ((response.getHelpDeskDashboard ?? {}) as HelpDeskDashboard);
  return { loading, error, refetch, data: read(), lastData: read(useLastData(data)) };
}
