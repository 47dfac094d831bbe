const RIGHT_TO_LEFT = String.raw`[\u0590-\u08ff\ufb1d-\ufefc\u{10800}-\u{10fff}\u{1e800}-\u{1efff}]`;
/** A letter that is written from right to left, and a next one that isn't, or a number. */
const TURN = new RegExp(
  String.raw`(?=${RIGHT_TO_LEFT})\p{L}[^\p{L}\p{N}]*(?:\p{N}|(?!${RIGHT_TO_LEFT})\p{L})`,
  'gu',
);
const MAX_TURNS = 2000;

/** Whether the writing direction changes more often than in any text that somebody wrote. */
export const turnsOften = (text: string): boolean =>
  text.length > MAX_TURNS && (text.match(TURN)?.length ?? 0) > MAX_TURNS;
