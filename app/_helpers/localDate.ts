import type { Dayjs } from 'dayjs';
import { page } from 'lib/phrases';

/** Our English dates and numbers are American, whichever region was chosen. */
const ENGLISH = 'en-US';

/**
 * The page's language for `Intl`, which would otherwise take the browser's. It is English if the browser
 * doesn't know the language: an organisation's own code may not even be valid.
 */
export function pageLanguage() {
  // The first question to the browser takes some 50 ms.
  if (/^en\b/.test(page.locale)) return ENGLISH;
  try {
    return Intl.DateTimeFormat.supportedLocalesOf(page.locale)[0] ?? ENGLISH;
  } catch {
    return ENGLISH;
  }
}

export const isEnglish = () => pageLanguage() === ENGLISH;

const TOKENS = /\[[^\]]*\]|([A-Za-z])\1*/g;
const PARTS: Record<string, Intl.DateTimeFormatOptions> = {
  dddd: { weekday: 'long' },
  ddd: { weekday: 'short' },
  dd: { weekday: 'short' },
  MMMM: { month: 'long' },
  MMM: { month: 'short' },
  MM: { month: '2-digit' },
  M: { month: 'numeric' },
  DD: { day: '2-digit' },
  D: { day: 'numeric' },
  YYYY: { year: 'numeric' },
  hh: { hour: '2-digit' },
  h: { hour: '2-digit' },
  HH: { hour: '2-digit' },
  mm: { minute: '2-digit' },
  ss: { second: '2-digit' },
};

const formats = new Map<string, Intl.DateTimeFormat>();

/** What a pattern shows, in the page's language. Creating a format costs more than using it. */
function formatOf(pattern: string) {
  const language = pageLanguage();
  const key = `${language} ${pattern}`;
  const parts = pattern.match(TOKENS)?.map((token) => PARTS[token]) ?? [];
  const format =
    formats.get(key) ??
    new Intl.DateTimeFormat(language, Object.assign({ timeZone: 'UTC' }, ...parts));
  formats.set(key, format);
  return format;
}

/** The time that UTC has when the date's own zone shows this one. */
const clockOf = (date: Dayjs) => date.utcOffset(0, true).toDate();

/**
 * A date for people to read. In English it follows the dayjs pattern to the letter; other languages
 * show the same parts in their own way, then the pattern's text in brackets. What is stored, sent or
 * compared uses dayjs itself.
 */
export function formatDate(date: Dayjs, pattern: string): string {
  if (isEnglish() || !date.isValid()) return date.format(pattern);
  const texts = [...pattern.matchAll(/\[([^\]]*)\]/g)].map(([, text]) => text);
  const hasParts = pattern.match(TOKENS)?.some((token) => token in PARTS);
  return [hasParts && formatOf(pattern).format(clockOf(date)), ...texts].filter(Boolean).join(' ');
}

/** From one date to another, in a language other than English: "13.–14. Januar". */
export const formatSpan = (start: Dayjs, end: Dayjs, pattern: string) =>
  formatOf(pattern).formatRange(clockOf(start), clockOf(end));

const UNITS = [
  ['day', 24 * 60],
  ['hour', 60],
  ['minute', 1],
] as const;

/** "3 days ago" in the page's language. */
export function formatAge(date: Dayjs): string {
  if (isEnglish()) return date.fromNow();
  const minutes = date.diff(undefined, 'minute');
  const [unit, length] = UNITS.find(([, length]) => Math.abs(minutes) >= length) ?? ['second', 1];
  const numeric = minutes === 0 ? 'auto' : 'always';
  const format = new Intl.RelativeTimeFormat(pageLanguage(), { numeric });
  return format.format(Math.trunc(minutes / length), unit);
}
