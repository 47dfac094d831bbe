import { QFrameAction } from 'app/plugins/qFrame/QFrameAction';
import { useQFrame } from 'app/plugins/qFrame/useQFrame';
import { useCallback, useState } from 'react';
import { initialParts, updateParts } from './headerUpdate';

/** The parts of the header that iframes can show or hide. */
export function useHeaderParts() {
  const [parts, setParts] = useState(initialParts);
  const update = useCallback(
    ({ e }: { e: MessageEvent }) => setParts((current) => updateParts(current, e.data)),
    [],
  );
  useQFrame(QFrameAction.headerUpdate, update);
  return parts;
}
