/** A quoted or unquoted cell, followed by its delimiter. */
const cellPattern = (delimiter: string) =>
  new RegExp(`(?:"((?:[^"]|"")*)"|([^${delimiter}\\r\\n]*))(${delimiter}|\\r\\n?|\\n|$)`, 'g');

/**
 * Parses CSV into rows of cells, skipping empty lines. Cells are separated by whichever delimiter
 * comes first in the header: in many countries, spreadsheets write semicolons.
 */
export function parseCSV(text: string): string[][] {
  const [, delimiter = ','] = /^[^\r\n]*?([,;\t])/.exec(text) ?? [];
  const rows: string[][] = [[]];
  for (const [, quoted, plain = '', end] of text.matchAll(cellPattern(delimiter))) {
    rows.at(-1)?.push(quoted?.replaceAll('""', '"') ?? plain);
    if (end !== delimiter) rows.push([]);
  }
  return rows.filter((row) => row.length > 1 || row[0]);
}
