import { faRocket, faTimesCircle } from '@fortawesome/free-solid-svg-icons';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useStartMiniAppTask } from 'app/vantor/hooks/miniApps/mutations/useStartMiniAppTask';
import { useStopMiniAppTask } from 'app/vantor/hooks/miniApps/mutations/useStopMiniAppTask';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useState } from 'react';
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
  const [count, setCount] = useState(String(tasks?.runningCount ?? 0));
  const taskCount = Number.parseInt(count, 10);
  const { startMiniAppTask, loading: isStarting } = useStartMiniAppTask();
  const { stopMiniAppTask, loading: isStopping } = useStopMiniAppTask();
  const finish = () => {
    closeModal();
    void onDeploySuccess();
  };
  const start = useSingleFlight(async () => {
    await startMiniAppTask({ accountId, miniAppId, taskCount });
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
          value={count}
          onChange={setCount}
        />
        <Button
          tertiary
          withBorder
          rightIcon={faRocket}
          loading={isStarting}
          disabled={!(taskCount > 0)}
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
