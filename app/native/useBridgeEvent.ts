import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isNative } from 'lib/bridge';
import { useLayoutEffect } from 'react';

/** Answers one event of the device bridge while the component stands; silent outside the phone app. */
export function useBridgeEvent(name: string, answer: () => void, target: EventTarget = document) {
  const latest = useLatest(answer);
  // The first screen may speak up in its own first effect: the listener has to be there before.
  useLayoutEffect(() => {
    if (!isNative()) return;
    const listen = () => latest.current();
    target.addEventListener(name, listen);
    return () => target.removeEventListener(name, listen);
  }, [name, target, latest]);
}
