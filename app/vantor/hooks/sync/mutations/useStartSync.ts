import { lookUp } from 'app/vantor/client/creationLink';
import { START_SYNC } from 'app/vantor/gql/src/sync/mutations/startSync';
import { GET_SYNC_JOB_STATUS } from 'app/vantor/gql/src/sync/query/getSyncJobStatus';
import { useAction } from 'app/vantor/hooks/shared/useAction';

const RUNNING = -1;

/** Runs a directory sync now. */
export function useStartSync({ syncSettingId }: { syncSettingId: number }) {
  const [startSync, state] = useAction(START_SYNC, () => ({
    variables: { syncSettingId },
    // The server refuses a second job while the first one runs. One that has ended has another time.
    context: lookUp({
      query: GET_SYNC_JOB_STATUS,
      variables: { syncSettingId },
      find: ({ getSyncJobStatus: { status, stoppedAt } }) => {
        const hasEnded = !status || status === 'SUCCEEDED' || status === 'FAILED';
        return [{ id: hasEnded ? (stoppedAt ?? 0) : RUNNING }];
      },
      respond: () => true,
    }),
  }));
  return { startSync, ...state };
}
