import { GET_GROUP_REPORT } from 'app/vantor/gql/src/groups/query/getGroupReport';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';
import { useCallback } from 'react';

/** Has a group's members mailed as CSV. */
export function useGroupReport({ groupId }: { groupId: number }) {
  const request = useReportRequest(GET_GROUP_REPORT);
  const getReport = useCallback(
    async ({ email }: { email: string }) => {
      await request({ input: { groupId, email } });
      return true;
    },
    [request, groupId],
  );
  return { getReport };
}
