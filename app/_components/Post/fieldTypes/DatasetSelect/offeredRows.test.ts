import { expect, test } from 'vitest';
import { offeredRows } from './offeredRows';

const results = ['10', '9', '100'].map((value) => ({
  id: `data-${value}-Tea`,
  label: 'Tea',
  typeSpecificProps: { value },
}));

test.each([
  [{ orderAsNumber: true }, [10, 9, 100]],
  [{ orderByValue: true }, [10, 100, 9]],
  [{ orderByValue: true, orderAsNumber: true }, [9, 10, 100]],
  [{ orderByValue: true, orderAsNumber: true, order: 'desc' }, [100, 10, 9]],
])('%j offers %j', (options, values) => {
  expect(offeredRows(results, options).map(({ id }) => id)).toEqual(
    values.map((value) => `data-${value}`),
  );
});
