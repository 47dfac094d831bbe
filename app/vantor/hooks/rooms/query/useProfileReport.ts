import type { GetProfileReportQuery } from 'app/vantor/gql/generated/operations';
import { GET_PROFILE_REPORT } from 'app/vantor/gql/src/rooms/query/getProfileReport';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

interface ReportedRoom {
  loop_id: number;
  name?: string;
  loop_name?: string;
}

export interface ProfileReport {
  sharedRooms?: ReportedRoom[];
  completedCourses?: ReportedRoom[];
  attendedEvents?: {
    title: string;
    /** Unix seconds. */
    start_datetime?: number;
    post_id: number;
    loop_id: number;
    loop_name?: string;
    alt_post_id?: string | null;
  }[];
}

const none: ProfileReport = {};

const reportIn = (result?: GetProfileReportQuery) =>
  (result?.getProfileReport ?? none) as ProfileReport;

/** A member's rooms, events and courses, on demand. */
export function useProfileReport() {
  const [run, { loading, error, data }] = useLazyQuery(GET_PROFILE_REPORT, {
    fetchPolicy: 'cache-first',
  });
  const getProfileReport = useCallback(
    async ({ userId }: { userId: string | number }) => ({
      getProfileReport: reportIn(await run({ variables: { userId: parseId(userId) } })),
    }),
    [run],
  );
  return { getProfileReport, loading, error, data: reportIn(data) };
}
