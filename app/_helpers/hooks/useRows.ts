import { uuid } from 'app/_helpers/uuid';
import { useState } from 'react';

/** `key` identifies the row on screen only. */
export type Keyed<Row> = Row & { key: string };

const keyed = <Row extends object>(row: Row): Keyed<Row> => ({ ...row, key: uuid() });

/** The working copy of an edited list. Its rows keep their keys while others come and go. */
export function useRows<Row extends object>(saved: readonly Row[]) {
  const [rows, setRows] = useState(() => saved.map(keyed));
  return {
    rows,
    add: (row: Row) => setRows((latest) => [...latest, keyed(row)]),
    remove: (key: string) => setRows((latest) => latest.filter((row) => row.key !== key)),
    update: (key: string, changed: Partial<Row>) =>
      setRows((latest) => latest.map((row) => (row.key === key ? { ...row, ...changed } : row))),
  };
}
