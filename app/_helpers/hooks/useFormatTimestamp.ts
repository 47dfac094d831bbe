import { useMemo } from 'react';
import { formatTimestamp } from './formatTime';

/** A Unix time as text, in the device's zone or a named one; empty for a missing time. */
export const useFormatTimestamp = (
  timestamp: number | null | undefined,
  format?: string,
  timezone?: string,
) => useMemo(() => formatTimestamp(timestamp, format, timezone), [timestamp, format, timezone]);
