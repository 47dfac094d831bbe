import { GET_APP_MEMBER_DETAILS_CSV } from 'app/vantor/gql/src/users/query/getAppMemberDetailsCSV';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';

/** Has the server mail the table of all members. */
export function useAppMemberDetailsCSV() {
  return { getAppMemberDetailsCSV: useReportRequest(GET_APP_MEMBER_DETAILS_CSV) };
}
