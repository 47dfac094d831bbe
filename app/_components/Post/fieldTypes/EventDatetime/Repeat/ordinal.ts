/**
 * Adds the English ordinal ending to a number: 22 becomes 22nd, 11 becomes 11th.
 */
const rules = new Intl.PluralRules('en', { type: 'ordinal' });
const SUFFIXES: Partial<Record<Intl.LDMLPluralRule, string>> = { one: 'st', two: 'nd', few: 'rd' };

/** 1st, 2nd, 3rd, 4th. */
export const ordinal = (day: number | string) =>
  `${day}${SUFFIXES[rules.select(Number(day))] ?? 'th'}`;
