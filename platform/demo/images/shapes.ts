import type { Shape } from './canvas';

export const everywhere: Shape = () => -1;

/** Several times faster than Math.hypot, which guards against overflow. */
const length = (x: number, y: number) => Math.sqrt(x * x + y * y);

export const disc =
  (cx: number, cy: number, radius: number, flat = 1): Shape =>
  (x, y) =>
    length(x - cx, (y - cy) / flat) - radius;

export const box =
  (left: number, top: number, right: number, bottom: number, round = 0): Shape =>
  (x, y) => {
    const dx = Math.abs(x - (left + right) / 2) - (right - left) / 2 + round;
    const dy = Math.abs(y - (top + bottom) / 2) - (bottom - top) / 2 + round;
    return length(Math.max(dx, 0), Math.max(dy, 0)) + Math.min(Math.max(dx, dy), 0) - round;
  };

/** A lathed shape, such as a vase, with these radii from top to bottom. */
export function turned(cx: number, top: number, bottom: number, radii: number[]): Shape {
  return (x, y) => {
    const at = ((y - top) / (bottom - top)) * (radii.length - 1);
    if (at < 0 || at > radii.length - 1) return 1;
    const from = radii[Math.floor(at)] ?? 0;
    const to = radii[Math.ceil(at)] ?? 0;
    const part = (1 - Math.cos((at % 1) * Math.PI)) / 2;
    return Math.abs(x - cx) - (from + (to - from) * part);
  };
}

/** An upward-pointing triangle. */
export const peak =
  (cx: number, top: number, bottom: number, half: number): Shape =>
  (x, y) =>
    Math.max(Math.abs(x - cx) - (half * (y - top)) / (bottom - top), y - bottom);

/** A line of hills around a height; rougher with more steps. */
export function hills(next: () => number, height: number, rise: number, steps = 5) {
  const waves = Array.from({ length: steps }, (_, step) => ({
    length: 2.2 * 1.9 ** step,
    phase: next() * Math.PI * 2,
    rise: (rise * (0.7 + next() * 0.6)) / 1.9 ** step,
  }));
  return (x: number) =>
    waves.reduce((y, wave) => y + Math.sin(x * wave.length + wave.phase) * wave.rise, height);
}
