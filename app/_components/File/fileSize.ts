import { pageLanguage } from 'app/_helpers/localDate';

const UNITS = ['byte', 'kilobyte', 'megabyte', 'gigabyte', 'terabyte'];
const STEP = 1000;

/** A number of bytes in the unit that keeps it short, such as "1.3 MB". */
export function fileSize(bytes: number): string {
  const magnitude = bytes < STEP ? 0 : Math.floor(Math.log10(bytes) / 3);
  const power = Math.min(magnitude, UNITS.length - 1);
  return new Intl.NumberFormat(pageLanguage(), {
    style: 'unit',
    unit: UNITS[power],
    // Short, it would be "186 byte".
    unitDisplay: power ? 'short' : 'long',
    maximumFractionDigits: 1,
  }).format(bytes / STEP ** power);
}
