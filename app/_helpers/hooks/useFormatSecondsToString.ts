import { formatDuration } from './formatDuration';

const formatter = { format: formatDuration };

/** Returns a formatter that turns seconds into days, hours and minutes. */
export const useFormatSecondsToString = () => formatter;
