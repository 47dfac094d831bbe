import { pageLanguage } from './localDate';

const hasDecimalComma = () => (1.5).toLocaleString(pageLanguage()).includes(',');

/** A typed number as servers store it: with a point, also where people write a decimal comma. */
export const withDecimalPoint = (typed: string) =>
  /^\s*-?\d+,\d*\s*$/.test(typed) && hasDecimalComma() ? typed.replace(',', '.') : typed;
