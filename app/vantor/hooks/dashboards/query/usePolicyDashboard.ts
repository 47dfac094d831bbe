import { GET_POLICY_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/getPolicyDashboard';
import { GET_POLICY_DASHBOARD_REPORT } from 'app/vantor/gql/src/dashboards/query/getPolicyDashboardReport';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useLastData } from 'app/vantor/hooks/shared/useLastData';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export const PolicyCompleteness = { all: 'all', incomplete: 'incomplete' } as const;
export type PolicyCompleteness = keyof typeof PolicyCompleteness;

export interface PolicyFilter {
  searchValue: string;
  completeness: PolicyCompleteness;
}

export interface PolicyMember {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  typeSpecificProps?: { policyCount?: number; accepted?: number } | null;
}

interface PolicyProgress {
  policyCount?: number;
  userCount?: number;
  totalCompleted?: number;
}

/** A room's members with the number of policies each has accepted, page by page. */
export function usePolicyDashboard({
  roomId,
  ...filter
}: PolicyFilter & { roomId: string | number }) {
  const variables = { input: { roomId: parseId(roomId), ...filter } };
  const query = useQuery(GET_POLICY_DASHBOARD, {
    variables,
    // The counts sit on member records, which other lists overwrite.
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  useForgetPages('getPolicyDashboard', variables);
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getPolicyDashboard', list: 'users' });
  // The totals don't depend on the filter, so they stay while another one loads.
  const progress = useLastData(data)?.progress;
  return {
    loading,
    error,
    users: (data?.users ?? []) as PolicyMember[],
    progress: progress as PolicyProgress | null | undefined,
    ...pager,
  };
}

/** Has the filtered list mailed as a CSV file. */
export function usePolicyDashboardReport({ roomId }: { roomId: string | number }) {
  const request = useReportRequest(GET_POLICY_DASHBOARD_REPORT);
  const getReport = (input: PolicyFilter & { email: string }) =>
    request({ input: { roomId: parseId(roomId), ...input } });
  return { getReport };
}
