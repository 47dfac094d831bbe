const INITIAL_BACKOFF = 500;
const MAX_BACKOFF = 30_000;

/** Exponential backoff in ms, with jitter, so clients don't all hit a restarted server at once. */
export const backoff = (failures: number) =>
  Math.min(INITIAL_BACKOFF * 2 ** failures, MAX_BACKOFF) * (0.5 + Math.random());
