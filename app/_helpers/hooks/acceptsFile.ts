/** Whether a file matches a file input's `accept` attribute. An empty one accepts every file. */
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
