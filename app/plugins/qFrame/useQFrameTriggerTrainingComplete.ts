import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useCallback } from 'react';
import { QFrameAction } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Enables a training's input once its requirements are met, or an iframe reports completion. */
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
