const GAP = String.raw`\s*(?:[.-]\s*)?`;
const EXTENSION = String.raw`(?:(?:#|x\.?|ext\.?|extension)\s*\d+\s*)?`;

/** A North American number at the end of a text; codes that end in 11 are invalid. */
const US_NUMBERS = new RegExp(
  String.raw`(?:\+?1${GAP})?[2-9](?!11)[0-8]\d${GAP}[2-9](?!11)\d\d${GAP}\d{4}\s*${EXTENSION}$`,
);

/** A number with its country's code, anywhere in a text. */
const INTERNATIONAL_NUMBERS = /\+\d{1,3}\)? ?-?\d{1,3} ?-?\d{3,5} ?-?\d{4}/;

/** Whether a text can be dialled. */
export const isPhoneNumber = (text: string) =>
  US_NUMBERS.test(text) || INTERNATIONAL_NUMBERS.test(text);
