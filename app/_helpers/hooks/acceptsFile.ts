/** Whether a file is of one of the types that a file input's `accept` text names; no text takes all. */
export function acceptsFile({ name, type }: Pick<File, 'name' | 'type'>, accept?: string | null) {
  if (!accept) return true;
  return accept
    .toLowerCase()
    .split(',')
    .map((entry) => entry.trim())
    .some((entry) => {
      if (entry.startsWith('.')) return name.toLowerCase().endsWith(entry);
      if (entry.endsWith('/*')) return type.toLowerCase().startsWith(entry.slice(0, -1));
      return type.toLowerCase() === entry;
    });
}
