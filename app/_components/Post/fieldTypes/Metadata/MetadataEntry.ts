export interface MetadataEntry {
  id: string;
  name: string;
  value: string;
}

/** A field's entries without the blank ones, such as the row that the editor starts with. */
export const filledEntries = (entries: unknown): MetadataEntry[] =>
  Array.isArray(entries) ? entries.filter(({ name, value }) => name || value) : [];
