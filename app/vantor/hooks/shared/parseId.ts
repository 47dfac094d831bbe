/** Ids come from addresses and records, as text or as numbers; the server knows only integers. */
export const parseId = (id: string | number) => Number.parseInt(String(id), 10);

/** The same where there may be no id: the server then gets none. */
export function parseOptionalId(id?: string | number | null): number | null {
  const parsed = parseId(id ?? '');
  return Number.isNaN(parsed) ? null : parsed;
}
