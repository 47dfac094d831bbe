export interface PageRequest {
  pageSize?: number | null;
  /** The cursor from the previous response; absent for the first page. */
  cursor?: { page?: number | null; lastId?: number | null } | null;
}

const PAGE_SIZE = 30;

/** Returns the page after the last record seen, so that prepended records cause no duplicates. */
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
