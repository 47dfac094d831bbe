import { uuid } from 'app/_helpers/uuid';

/**
 * A row of a list to which the server gives no ids. `id` says which stored row it is, so that the
 * list merges row by row; `key` only identifies it on the screen.
 */
export type Keyed<Row> = Row & { id: string; key: string };

/** For lists whose rows are told apart by what they say. `idOf` names what makes two the same. */
export function keyedRows<Row extends object>(idOf: (row: Row) => string) {
  return {
    stored: (rows: readonly Row[]) =>
      rows.map((row, index): Keyed<Row> => {
        const id = idOf(row);
        const alike = rows.slice(0, index).filter((other) => idOf(other) === id);
        return { ...row, id, key: `${id} ${alike.length}` };
      }),
    /** It says nothing yet that could identify it. */
    added(row: Row): Keyed<Row> {
      const key = uuid();
      return { ...row, id: key, key };
    },
    updated: (rows: Keyed<Row>[], key: string, change: Partial<Row>) =>
      rows.map((row) => {
        const next = { ...row, ...change };
        return row.key === key ? { ...next, id: idOf(next) } : row;
      }),
  };
}
