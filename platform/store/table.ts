/** An in-memory table of records by integer id, in insertion order. */
export class Table<Row extends { id: number }> {
  private readonly rows = new Map<number, Row>();
  private lastId = 0;

  /** Adds a record under its own id if it has one, otherwise under the next free id. */
  add(row: Omit<Row, 'id'> & { id?: number }): Row {
    const id = row.id ?? this.lastId + 1;
    const stored = { ...row, id } as Row;
    this.rows.set(id, stored);
    this.lastId = Math.max(this.lastId, id);
    return stored;
  }

  get(id: number): Row | undefined {
    return this.rows.get(id);
  }

  /** The records of these ids, in this order; unknown ids are left out. */
  pick(ids: readonly number[]): Row[] {
    return ids.flatMap((id) => this.rows.get(id) ?? []);
  }

  all(): Row[] {
    return [...this.rows.values()];
  }

  find(test: (row: Row) => boolean): Row | undefined {
    return this.all().find(test);
  }

  filter(test: (row: Row) => boolean): Row[] {
    return this.all().filter(test);
  }

  remove(id: number): boolean {
    return this.rows.delete(id);
  }
}
