/** The age of a Unix time as text. It keeps no state and may be called anywhere. */
export { formatRelativeTime as useFormatRelativeTime } from './formatTime';
