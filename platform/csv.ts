import { badInput, failure } from './guards';

/** Quotes a cell and escapes formulas such as "=1+1", which a spreadsheet would run. */
const cell = (value: unknown) =>
  `"${String(value)
    .replace(/^(?=[=+@-])/, "'")
    .replaceAll('"', '""')}"`;

export const csvOf = (rows: unknown[][]) => rows.map((row) => row.map(cell).join(',')).join('\r\n');

/** A quoted or plain cell, followed by its delimiter. */
const CELL = /(?:"((?:[^"]|"")*)"|([^",\r\n]*))(,|\r\n?|\n|$)/y;

/** The rows of a UTF-8 file, without empty lines. Refuses a file that isn't CSV. */
export function parseCSV(file: Uint8Array): string[][] {
  let text: string;
  try {
    // Drops a byte order mark.
    text = new TextDecoder('utf-8', { fatal: true }).decode(file);
  } catch {
    throw badInput('The file is not UTF-8 text');
  }
  const rows: string[][] = [[]];
  CELL.lastIndex = 0;
  while (CELL.lastIndex < text.length) {
    const start = CELL.lastIndex;
    const [, quoted, plain = '', end] = CELL.exec(text) ?? [];
    if (end === undefined) {
      const line = text.slice(0, start).split(/\r\n?|\n/).length;
      throw failure(`Line ${line} has a quote in the wrong place`, 'BAD_USER_INPUT');
    }
    rows.at(-1)?.push(quoted?.replaceAll('""', '"') ?? plain);
    if (end !== ',') rows.push([]);
  }
  return rows.filter((row) => row.some(Boolean));
}
