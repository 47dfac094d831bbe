export interface HeatMapRow {
  latitude: number;
  longitude: number;
  /** The point's weight. */
  deviations: number;
}

const STOPS = [
  'rgba(0, 255, 255, 0)',
  'rgba(0, 255, 255, 1)',
  'rgba(0, 191, 255, 1)',
  'rgba(0, 127, 255, 1)',
  'rgba(0, 63, 255, 1)',
  'rgba(0, 0, 255, 1)',
  'rgba(0, 0, 223, 1)',
  'rgba(0, 0, 191, 1)',
  'rgba(0, 0, 159, 1)',
  'rgba(0, 0, 127, 1)',
  'rgba(63, 0, 91, 1)',
  'rgba(127, 0, 63, 1)',
  'rgba(191, 0, 31, 1)',
  'rgba(255, 0, 0, 1)',
];

/** Colours by intensity, from 0 to 1. */
export const gradient = Object.fromEntries(
  STOPS.map((color, index) => [index / (STOPS.length - 1), color]),
);

/** The weight at which a point gets the last colour. */
export const maxIntensity = (rows: readonly HeatMapRow[]) =>
  rows.reduce((max, { deviations }) => Math.max(max, deviations), 0) / 2;
