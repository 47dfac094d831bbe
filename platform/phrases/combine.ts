type IdOf<File> = File extends unknown ? keyof File : never;

/** Merges the phrase files of one language. Throws if two of them define the same id. */
export function combine<Files extends Record<string, string>[]>(...files: Files) {
  const ids = files.flatMap(Object.keys);
  const duplicates = ids.filter((id, index) => ids.indexOf(id) !== index);
  if (duplicates.length) throw new Error(`Phrases defined twice: ${duplicates.join(', ')}`);
  const phrases: Record<IdOf<Files[number]>, string> = Object.assign({}, ...files);
  return phrases;
}
