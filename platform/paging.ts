export interface PageRequest {
  pageSize?: number | null;
  /** The cursor of the last answer; absent for the first page. */
  cursor?: { page?: number | null; lastId?: number | null } | null;
}

const PAGE_SIZE = 30;

/** One page of a list. It starts after the last record seen, so that records added in front do not repeat any. */
export function pageOf<Row extends { id: number }>(
  rows: readonly Row[],
  { pageSize, cursor }: PageRequest,
) {
  const size = pageSize ?? PAGE_SIZE;
  const page = cursor?.page ?? 0;
  const lastSeen = rows.findIndex(({ id }) => id === cursor?.lastId);
  const start = lastSeen < 0 ? page * size : lastSeen + 1;
  const found = rows.slice(start, start + size);
  return {
    rows: found,
    cursor: {
      page: page + 1,
      lastId: found.at(-1)?.id ?? cursor?.lastId ?? null,
      hasMore: start + found.length < rows.length,
    },
  };
}
