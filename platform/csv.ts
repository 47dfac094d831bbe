/** Quoted, and harmless in a spreadsheet that would run a cell such as "=1+1". */
const cell = (value: unknown) =>
  `"${String(value)
    .replace(/^(?=[=+@-])/, "'")
    .replaceAll('"', '""')}"`;

export const csvOf = (rows: unknown[][]) => rows.map((row) => row.map(cell).join(',')).join('\r\n');
