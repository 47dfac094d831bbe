/*
 * Opens the range dialog on a single day, sends it unchanged, then moves the start past the end.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import DateRangeModalBody from './DateRangeModalBody';

test('a one-day range keeps its end, and a later start clears it', async () => {
  const onConfirm = vi.fn();
  const range = { fromDate: '2024-05-06', toDate: '2024-05-06' };
  await renderAs(
    'jun',
    <DateRangeModalBody {...range} onConfirm={onConfirm} closeModal={vi.fn()} />,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Send' }));
  expect(onConfirm).toHaveBeenCalledWith('2024-05-06', '2024-05-06');

  fireEvent.change(screen.getByRole('textbox', { name: 'Start date' }), {
    target: { value: '05/07/2024' },
  });
  // 7 May lies after the end of 6 May, so the end is emptied, and without an end the form has no
  // button.
  expect(screen.getByRole('textbox', { name: 'End date' })).toHaveProperty('value', '');
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
});
