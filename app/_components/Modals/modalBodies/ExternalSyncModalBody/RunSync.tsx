/*
 * Shows how a sync's latest job stands and when it stopped, with a refresh button for everyone who
 * sees the panel and a run button for app administrators. The status query feeds both the text and
 * the run button, which is enabled only after a job has ended. Starting a job reads the status
 * again, so the panel moves on to the new job.
 */
import { faRunning, faSync } from '@fortawesome/free-solid-svg-icons';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { useStartSync } from 'app/vantor/hooks/sync/mutations/useStartSync';
import { useSyncJobStatus } from 'app/vantor/hooks/sync/query/useSyncJobStatus';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { Action, Actions } from '../actions';

/** The state of a sync's latest job, and a button that starts another one. */
export function RunSync({ syncSettingId }: { syncSettingId: number }) {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  // Asks the server on each mount instead of using a cached status, which could be long out of
  // date. The first load replaces the text with a spinner; a later one only turns the refresh
  // icon.
  const { data, loading, refetch, loadingRefetch } = useSyncJobStatus({
    syncSettingId,
    fetchPolicy: 'network-only',
  });
  // The list behind the dialog says when each sync ran, and how many members it has brought.
  const { refetch: refetchSyncs } = useExternalSyncSettings();
  const { startSync, loading: isStarting } = useStartSync({ syncSettingId });
  // With no stop time to show, the text falls back to "not available" below.
  const stoppedAt = useFormatTimestamp(data?.stoppedAt, 'MMM D, YYYY h:mm A');
  // Only these two statuses count as an end. With any other one, or none at all, the run button
  // stays disabled.
  const hasEnded = data?.status === 'SUCCEEDED' || data?.status === 'FAILED';
  const { translate } = useTranslation();
  const none = translate('not_available');

  // Further clicks during a start don't begin a second one. The status is read only after the
  // start has succeeded; if that throws, the refetch is skipped.
  const run = useSingleFlight(async () => {
    await startSync();
    void refetch();
  });
  // Reads the status and the list behind the dialog side by side, waiting for neither.
  const refresh = () => {
    void refetch();
    void refetchSyncs();
  };
  return (
    <Panel>
      <Row>
        {loading ? (
          <Spinner isRelative noPadding size={40} text={<Translate id="checking_sync_status" />} />
        ) : (
          <div>
            <Line>{translate('sync_job_status', { status: data?.status ?? none })}</Line>
            <Line>{translate('sync_job_last_run', { time: stoppedAt || none })}</Line>
          </div>
        )}
        <Refresh tertiary withBorder aria-label={translate('refresh')} onClick={refresh}>
          <Glyph icon={faSync} spin={loadingRefetch} />
        </Refresh>
      </Row>
      {isAppAdmin && (
        <Actions>
          <Action
            rightIcon={faRunning}
            text={<Translate id="manual_run" />}
            loading={isStarting}
            disabled={loading || !hasEnded}
            onClick={run}
          />
        </Actions>
      )}
    </Panel>
  );
}

const Panel = styled.div`
  padding: 0.75rem 0.375rem;
`;

/**
 * The minimum height steadies the row when the spinner gives way to the two lines.
 */
const Row = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  min-height: 3.5rem;
`;

const Line = styled(T6)`
  display: block;
`;

/**
 * Keeps its width when the status text is long.
 */
const Refresh = styled(Button)`
  flex: none;
  justify-content: center;
  width: 2.5rem;
  padding: 0;
`;
