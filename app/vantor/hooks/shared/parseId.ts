/** Ids come from URLs and records as strings or numbers; the server accepts only integers. */
export const parseId = (id: string | number) => Number.parseInt(String(id), 10);

/** Like `parseId`, but returns null for a missing or invalid id. */
export function parseOptionalId(id?: string | number | null): number | null {
  const parsed = parseId(id ?? '');
  return Number.isNaN(parsed) ? null : parsed;
}
