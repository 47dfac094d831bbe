/** Ids come from addresses and records, as text or as numbers; the server knows only integers. */
export const parseId = (id: string | number) => Number.parseInt(String(id), 10);
