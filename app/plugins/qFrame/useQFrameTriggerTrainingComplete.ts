import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useCallback } from 'react';
import { QFrameAction } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Lets a reader answer a training once they have met its requirements, or a framed page says so. */
export function useQFrameTriggerTrainingComplete({
  requirementsMet,
}: {
  requirementsMet: boolean;
}) {
  const [enableInput, setEnableInput] = useResettingState(requirementsMet);
  useQFrame(
    QFrameAction.triggerTrainingComplete,
    useCallback(() => setEnableInput(true), [setEnableInput]),
  );
  return { enableInput };
}
