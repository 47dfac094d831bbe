/** Quotes a cell and escapes formulas such as "=1+1", which a spreadsheet would run. */
const cell = (value: unknown) =>
  `"${String(value)
    .replace(/^(?=[=+@-])/, "'")
    .replaceAll('"', '""')}"`;

export const csvOf = (rows: unknown[][]) => rows.map((row) => row.map(cell).join(',')).join('\r\n');
