/** Formats a Unix time relative to now. Not a real hook, so it may be called anywhere. */
export { formatRelativeTime as useFormatRelativeTime } from './formatTime';
