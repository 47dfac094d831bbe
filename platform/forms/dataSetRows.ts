/*
 * Adds, removes and imports the entries of a data set in the store. A single entry and a line of a
 * CSV file both pass through rowOf, so the same rules hold for them. Duplicates are handled apart:
 * adding refuses a value the data set already has, while an import overwrites that entry and keeps
 * its id.
 */
import { parseCSV } from '../csv';
import { badInput, failure, found } from '../guards';
import type { Store } from '../store';
import type { DataSet, DataSetRow } from '../store/dataSets';

interface RowInput {
  value?: string | null;
  name?: string | null;
  options?: unknown;
}

const refusal = (message: string) => failure(message, 'BAD_USER_INPUT');

const rowWith = ({ dataSetRows }: Store, { id }: DataSet, value: string) =>
  dataSetRows.find((row) => row.dataSetId === id && row.value === value);

function rowOf({ value, name, options }: RowInput): Omit<DataSetRow, 'id' | 'dataSetId'> {
  const stored = value?.trim();
  if (!stored) throw badInput('An entry needs a value');
  // Posts store the chosen values as one text with commas between them.
  if (stored.includes(',')) throw refusal(`The value "${stored}" contains a comma`);
  // A missing or blank name falls back to the value: " c-2 " without a name is stored with "c-2"
  // as both.
  return { value: stored, name: name?.trim() || stored, options };
}

export function addRow(store: Store, dataSet: DataSet, input: RowInput): void {
  const row = rowOf(input);
  if (rowWith(store, dataSet, row.value)) {
    throw refusal(`The data set already has the value "${row.value}"`);
  }
  store.dataSetRows.add({ dataSetId: dataSet.id, ...row });
}

export function removeRow(store: Store, dataSet: DataSet, value: string): void {
  store.dataSetRows.remove(found(rowWith(store, dataSet, value), 'Entry').id);
}

/**
 * Adds the rows of a CSV file. Its first line names the columns: `value`, optionally `name`, and
 * any others, which become the entry's options. A row whose value exists already replaces that
 * entry. A file with a mistake changes nothing.
 */
export function importRows(store: Store, dataSet: DataSet, file: Uint8Array): void {
  const [header = [], ...lines] = parseCSV(file).map((row) => row.map((cell) => cell.trim()));
  const columns = header.map((name) => (/^(value|name)$/i.test(name) ? name.toLowerCase() : name));
  if (!columns.includes('value')) {
    throw badInput('The first line must name the columns, one of them "value"');
  }
  if (new Set(columns).size < columns.length) throw badInput('Two columns have the same name');

  // Every line is checked before the store is touched, since an error in the last one must not
  // leave the earlier ones imported.
  const rows = lines.map((cells) => {
    if (cells.length > columns.length) {
      throw refusal(`The row "${cells.join(',')}" has more cells than there are columns`);
    }
    const pairs = columns.map((name, index) => ({ name, value: cells[index] ?? '' }));
    const cellOf = (column: string) => pairs.find(({ name }) => name === column)?.value;
    const options = pairs.filter(({ name, value }) => value && !/^(value|name)$/.test(name));
    return rowOf({ value: cellOf('value'), name: cellOf('name'), options });
  });
  const dataSetId = dataSet.id;
  const known = new Map(
    store.dataSetRows.filter((row) => row.dataSetId === dataSetId).map((row) => [row.value, row]),
  );
  for (const row of rows) {
    const stored = known.get(row.value) ?? store.dataSetRows.add({ dataSetId, ...row });
    // Noting the entry in the map makes a value repeated within the file overwrite its first
    // entry, so the last line wins.
    known.set(row.value, Object.assign(stored, row));
  }
}
