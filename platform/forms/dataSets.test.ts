/*
 * Covers the entries of a data set on a platform running in process. The first test goes through
 * GraphQL requests and compares the search results with the count after changes; the second calls
 * importRows directly and compares the stored rows. Both create a data set of their own.
 */
import { expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { importRows } from './dataSetRows';

const NEW_SET = 'mutation { createDataSet(name: "Cups") { id } }';

test('the count and the search follow every change of the entries', async () => {
  const { request } = inProcess();
  const { id } = await request('tomasz', NEW_SET);
  const change = (field: string, input: string) =>
    request('tomasz', `mutation { ${field}(input: { dataSetId: ${id}, ${input} }) }`);
  const names = async () => {
    const { results } = await request(
      'jun',
      `{ searchWithPagination(input: {
        type: dataSet, searchText: "", typeSpecificFilters: { data_set_id_i: ${id} }
      }) { results { id } } }`,
    );
    return results.map((entity: { id: string }) => entity.id);
  };
  const count = async () =>
    (await request('tomasz', `{ getDataSet(dataSetId: ${id}) { totalDataCount } }`)).totalDataCount;

  await change('addDataSetValue', 'value: "c-1", name: "Espresso"');
  await change('addDataSetValue', 'value: "c-2"');
  // The search id of an entry contains its value and its name; c-2 was added without a name, so
  // its value appears twice.
  expect([await names(), await count()]).toEqual([['data-c-2-c-2', 'data-c-1-Espresso'], 2]);

  await expect(change('addDataSetValue', 'value: "c-1", name: "Mug"')).rejects.toThrow('already');
  await expect(change('addDataSetValue', 'value: "1,5"')).rejects.toThrow('comma');
  await expect(change('addDataSetValue', 'name: "Mug"')).rejects.toThrow('needs a value');
  await change('removeDataSetValue', 'value: "c-1"');
  expect([await names(), await count()]).toEqual([['data-c-2-c-2'], 1]);
});

test('a CSV file adds and replaces entries; one with a mistake changes nothing', async () => {
  const { request, store } = inProcess();
  const { id } = await request('tomasz', NEW_SET);
  const upload = (text: string) =>
    importRows(store, found(store.dataSets.get(id), 'Data set'), Buffer.from(text));
  const rows = () =>
    store.dataSetRows
      .filter(({ dataSetId }) => dataSetId === id)
      .map(({ value, name, options }) => [value, name, options]);

  // Combines several peculiarities: a byte order mark, capitalised column names with the name
  // first, a quoted cell with a comma and doubled quotes, a blank line, and an empty Size cell,
  // which gives no option.
  upload('\ufeffName,Value,Size\r\n"Mug, ""large""",1,L\r\n\r\nBowl,2,\r\n');
  const bowl = ['2', 'Bowl', []];
  expect(rows()).toEqual([['1', 'Mug, "large"', [{ name: 'Size', value: 'L' }]], bowl]);

  // Entry 1 loses its Size because an import replaces the options too; Bowl isn't in the file and
  // stays.
  upload('value,name\n1,Mug\n3,Glass');
  const stored = [['1', 'Mug', []], bowl, ['3', 'Glass', []]];
  expect(rows()).toEqual(stored);

  for (const [text, message] of [
    ['', 'must name the columns'],
    ['1,Mug\n2,Bowl', 'must name the columns'],
    ['value,value\n4,5', 'same name'],
    ['value,name\n4,Jug\n,Jar', 'needs a value'],
    ['value,name\n4,Jug,5', 'more cells'],
    ['value,name\n4,Jug\n5,"Jar', 'Line 3 has a quote'],
  ] as const) {
    expect(() => upload(text), text).toThrow(message);
  }
  expect(rows()).toEqual(stored);
});
