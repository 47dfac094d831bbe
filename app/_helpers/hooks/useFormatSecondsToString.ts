import { formatDuration } from './formatDuration';

const formatter = { format: formatDuration };

/** The way to write a length of time in seconds as days, hours and minutes. */
export const useFormatSecondsToString = () => formatter;
