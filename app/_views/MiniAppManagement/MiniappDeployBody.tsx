/*
 * Shows a mini app's status and container counts, and starts or stops its containers. The number
 * to start lives in useEditedRecord and is sent through its save, while stopping goes through
 * useSingleFlight and ignores that number. Both paths end in finish, which a rejected request
 * never reaches, so the dialog then stays open.
 */
import { faRocket, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useStartMiniAppTask } from 'app/vantor/hooks/miniApps/mutations/useStartMiniAppTask';
import { useStopMiniAppTask } from 'app/vantor/hooks/miniApps/mutations/useStopMiniAppTask';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { Detail } from './Details';
import { Scroller } from './dialogParts';

interface MiniappDeployBodyProps {
  data: MiniApp;
  accountId: number;
  onDeploySuccess: () => Promise<unknown>;
  closeModal: () => void;
}

/** Starts or stops a mini app's containers. */
export default function MiniappDeployBody({
  data: { id: miniAppId, status, tasks },
  accountId,
  onDeploySuccess,
  closeModal,
}: MiniappDeployBodyProps) {
  // The field starts from the running count, not the desired one, and holds text because that is
  // what the input edits. With 3 running it starts as "3"; without tasks it starts as "0", which
  // keeps the deploy button disabled.
  const { fields, edit, save, isSaving } = useEditedRecord(
    { count: String(tasks?.runningCount ?? 0) },
    { name: `mini app ${miniAppId} containers` },
  );
  // An emptied field gives NaN and "2.7" gives 2. The deploy button tests !(count > 0) because
  // that is also true for NaN, where count <= 0 would be false and leave the button enabled.
  const countOf = ({ count }: typeof fields) => Number.parseInt(count, 10);
  const { startMiniAppTask } = useStartMiniAppTask();
  const { stopMiniAppTask, loading: isStopping } = useStopMiniAppTask();
  // Closes before the refresh and doesn't wait for it, so a slow reload can't hold the dialog
  // open.
  const finish = () => {
    closeModal();
    void onDeploySuccess();
  };
  const start = () =>
    save(async (_changes, latest) => {
      // The count comes from the fields that save hands over, not from those this render closed
      // over.
      await startMiniAppTask({ accountId, miniAppId, taskCount: countOf(latest) });
      finish();
    });
  const stop = useSingleFlight(async () => {
    await stopMiniAppTask({ accountId, miniAppId });
    finish();
  });
  return (
    <>
      <Scroller>
        <Detail label={<Translate id="status" />} value={status} />
        <HorizontalLine />
        <Detail label={<Translate id="desired_tasks" />} value={tasks?.desiredCount} />
        <Detail label={<Translate id="pending_tasks" />} value={tasks?.pendingCount} />
        <Detail label={<Translate id="running_tasks" />} value={tasks?.runningCount} />
        <HorizontalLine />
      </Scroller>
      <Buttons>
        <DebouncedClearableInput
          label={<Translate id="desired_tasks" />}
          type="number"
          min={1}
          value={fields.count}
          onChange={(count) => edit({ count })}
        />
        <Button
          tertiary
          withBorder
          rightIcon={faRocket}
          loading={isSaving}
          disabled={!(countOf(fields) > 0)}
          onClick={start}
          text={<Translate id="deploy_new_containers" />}
        />
        <Button
          tertiary
          withBorder
          rightIcon={faTimesCircle}
          loading={isStopping}
          onClick={stop}
          text={<Translate id="stop_containers" />}
        />
        <Button tertiary center onClick={closeModal} text={<Translate id="close" />} />
      </Buttons>
    </>
  );
}

const Buttons = styled.div`
  display: grid;
  gap: 0.5rem;
`;
