import { pageLanguage } from './localDate';

/** The decimal separator and that of thousands. */
const separators = (): [point: string, group: string] =>
  (1.5).toLocaleString(pageLanguage()).includes(',') ? [',', '.'] : ['.', ','];

/**
 * Reads a whole text as a number in the page's language, and returns it as it is stored: "1.234,50" is
 * "1234.50". Either separator may stand before decimals, unless that would be thousands. Returns null for
 * what is no number.
 */
export function readNumber(typed: string): string | null {
  const [point, group] = separators();
  const text = typed.trim().replace(/\b[\s'’](?=\d{3}\b)/g, '');
  const grouped = new RegExp(`^-?[1-9]\\d{0,2}(\\${group}\\d{3})+(\\${point}\\d*)?$`);
  const ungrouped = grouped.test(text) ? text.replaceAll(group, '') : text;
  const [, sign, whole, decimals] = /^(-?)(\d*)[.,]?(\d*)$/.exec(ungrouped) ?? [];
  if (!whole && !decimals) return null;
  return `${sign}${whole || 0}${decimals && `.${decimals}`}`;
}

/** A stored number as people type it. Any other text stays as it is. */
export const shownNumber = (stored: string) =>
  /^-?\d+\.\d+$/.test(stored) ? stored.replace('.', separators()[0]) : stored;
