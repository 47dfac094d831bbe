/** Some scripts stack up to eight marks on a letter. */
const TOO_MANY_MARKS = /(\p{M}{10})\p{M}+/gu;

/** Keeps the first of many combining marks in a row. Browsers need minutes to draw thousands. */
export const limitMarks = (text: string): string => text.replace(TOO_MANY_MARKS, '$1');
