import { afterFirstList } from 'app/_helpers/firstList';
import { onFirstConnection } from 'app/vantor/client/reconnections';
import { useEffect } from 'react';

/**
 * Refetches once the WebSocket has connected, in case an event was missed before. Waits for the
 * first list, so that it doesn't slow down the start.
 */
export function useCatchUp(refetch: () => void) {
  useEffect(() => onFirstConnection(() => void afterFirstList().then(refetch)), [refetch]);
}
