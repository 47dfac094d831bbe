/** Splits a title so that the odd parts are the keyword's occurrences, ignoring case. */
export function splitAtKeyword(title: string, keyword: string): string[] {
  if (!keyword) return [title];
  const literal = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return title.split(new RegExp(`(${literal})`, 'i'));
}
