export type RowId = number | string;

/** Where each row of a list begins, from the list's own start; one entry more tells where the last one ends. */
export type RowTops = readonly number[];

/** Rows that were never drawn are taken to be of the usual height. */
export function layOut(
  ids: readonly RowId[],
  heights: ReadonlyMap<RowId, number>,
  usualHeight: number,
): RowTops {
  let top = 0;
  return [0, ...ids.map((id) => (top += heights.get(id) ?? usualHeight))];
}

/** The last row that begins at or above a place. */
export function rowAt(tops: RowTops, place: number): number {
  let low = 0;
  let high = Math.max(0, tops.length - 2);
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((tops[middle] ?? 0) <= place) low = middle;
    else high = middle - 1;
  }
  return low;
}
