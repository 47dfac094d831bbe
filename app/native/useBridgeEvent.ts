import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isNative } from 'lib/bridge';
import { useLayoutEffect } from 'react';

/** Listens to a device bridge event while mounted. A no-op outside the phone app. */
export function useBridgeEvent(name: string, handler: () => void, target: EventTarget = document) {
  const latest = useLatest(handler);
  // A layout effect, so that the listener is attached before a child's effect fires the event.
  useLayoutEffect(() => {
    if (!isNative()) return;
    const listen = () => latest.current();
    target.addEventListener(name, listen);
    return () => target.removeEventListener(name, listen);
  }, [name, target, latest]);
}
