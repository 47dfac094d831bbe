import type { GetUserOrgChartsQuery } from 'app/vantor/gql/generated/operations';
import { GET_USER_ORG_CHARTS } from 'app/vantor/gql/src/users/query/getUserOrgCharts';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

type OrgChart = GetUserOrgChartsQuery['getUserOrgCharts'];
export type OrgChartUser = OrgChart['directReportUsers'][number];

const noChart: Partial<OrgChart> = {};

/** A member's direct managers and direct reports; both lists are absent until they have loaded. */
export function useUserOrgCharts({ userId }: { userId: number }) {
  const { data, loading, error } = useRevalidatedQuery(GET_USER_ORG_CHARTS, {
    variables: { userId },
  });
  return { data: data?.getUserOrgCharts ?? noChart, loading, error };
}
