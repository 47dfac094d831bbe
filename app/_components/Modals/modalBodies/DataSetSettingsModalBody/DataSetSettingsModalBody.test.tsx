/*
 * Renders the data set dialog as a signed-in member and walks through one long session: a
 * duplicate entry, a new one, three uploads and a save. The steps share one dialog, so each
 * expected count builds on the one before, from 24 to 25 to 27. A second, table-driven test feeds
 * optionPairs a list, JSON text and null.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import DataSetSettingsModalBody from './DataSetSettingsModalBody';
import { optionPairs } from './optionPairs';

/**
 * Waits up to 5 seconds for the button, as some appear only after an earlier request has been
 * answered.
 */
const click = async (name: string) =>
  fireEvent.click(await screen.findByRole('button', { name }, { timeout: 5000 }));
const type = (label: string, value: string, index = 0) =>
  fireEvent.change(screen.getAllByLabelText(label)[index] as HTMLElement, { target: { value } });
const upload = (...texts: string[]) => {
  const files = texts.map(
    (text) => new File([text], 'teas.csv', { type: 'application/vnd.ms-excel' }),
  );
  fireEvent.change(document.querySelector('input[type=file]') as HTMLInputElement, {
    target: { files },
  });
};
const expectCount = (count: number) => screen.findByText(`Total data count: ${count}`);

test('the count follows every change, and a name being typed survives it', async () => {
  await renderAs('tomasz', <DataSetSettingsModalBody dataSetId={1} />);
  await expectCount(24);
  type('Name', 'Our teas');

  await click('Create new data');
  type('Value', '101');
  await click('Add entry');
  await screen.findByText('The data set already has the value "101"');
  type('Value', '901');
  await click('Add entry');
  await expectCount(25);

  await screen.findByRole('button', { name: 'Upload CSV file' });
  // Two files go in with one change event. The final count of 27 is 25 plus the values 902 and
  // 903, so both are counted just once although they are uploaded again below.
  upload('value\n902', 'value\n903');
  upload('902,Yunnan');
  await screen.findByText(/The first line must name the columns/);
  upload('value,name\n902,Yunnan\n903,Zealong');
  await expectCount(27);

  await click('Save data set info');
  // The save button goes away once nothing is left to save, while the typed name stays.
  await waitFor(() => expect(screen.queryByText('Save data set info')).toBeNull());
  expect(screen.getByLabelText('Name')).toHaveProperty('value', 'Our teas');
});

test.each([
  [
    [
      { name: 'Origin', value: 'India' },
      { key: 'Cups', value: 3 },
    ],
    ['Origin: India', 'Cups: 3'],
  ],
  ['{"b":1,"a":"x"}', ['b: 1', 'a: x']],
  [null, []],
])('the options of %j are %j', (stored, expected) => {
  expect(optionPairs(stored).map(({ name, value }) => `${name}: ${value}`)).toEqual(expected);
});
