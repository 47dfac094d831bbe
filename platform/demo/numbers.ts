/** A seeded pseudo-random generator of numbers from 0 to 1. */
export function numbers(seed: number): () => number {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mix = Math.imul(state ^ (state >>> 15), 1 | state);
    mix ^= mix + Math.imul(mix ^ (mix >>> 7), 61 | mix);
    return ((mix ^ (mix >>> 14)) >>> 0) / 2 ** 32;
  };
}
