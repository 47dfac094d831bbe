import { formatRelativeTime } from './formatTime';
import { useTimeText } from './useTimeText';

/** Formats a Unix time relative to now. */
export const useFormatRelativeTime = (timestamp: number) =>
  useTimeText(() => formatRelativeTime(timestamp));
