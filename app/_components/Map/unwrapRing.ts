/**
 * Keeps the longitudes of a ring of [longitude, latitude] continuous across the date line, where a
 * jump from 180 to -180 would be rendered as a stripe across the whole map.
 */
export function unwrapRing(ring: readonly number[][]): number[][] {
  let previous = ring[0]?.[0] ?? 0;
  return ring.map(([longitude = 0, latitude = 0]) => {
    previous = longitude - Math.round((longitude - previous) / 360) * 360;
    return [previous, latitude];
  });
}
