export type RowId = number | string;

/** Each row's offset from the top of the list, followed by the total height. */
export type RowTops = readonly number[];

function meanHeight(heights: ReadonlyMap<RowId, number>): number {
  let total = 0;
  for (const height of heights.values()) total += height;
  return heights.size ? total / heights.size : 100;
}

/** Unmeasured rows get the estimated height, by default the mean of the others. */
export function layOut(
  ids: readonly RowId[],
  heights: ReadonlyMap<RowId, number>,
  estimatedHeight = meanHeight(heights),
): RowTops {
  let top = 0;
  return [0, ...ids.map((id) => (top += heights.get(id) ?? estimatedHeight))];
}

/** Index of the last row that starts at or above an offset. */
export function rowAt(tops: RowTops, offset: number): number {
  let low = 0;
  let high = Math.max(0, tops.length - 2);
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((tops[middle] ?? 0) <= offset) low = middle;
    else high = middle - 1;
  }
  return low;
}
