/*
 * Checks the row helpers without rendering: how saved minutes turn into rows and back, what
 * happens on leaving the hours input, and which rows count as duplicates.
 */
import { inEnglish } from 'app/_translate/inEnglish';
import { expect, test } from 'vitest';
import { chooseOption, getNewModel, getNewState, settleHours, typeHours } from './reminderRows';

// 180 is no option but is three whole hours; 90 is neither, so it gets an error.
test('saved minutes become options, hours or an error', () => {
  const reminders = getNewState({ model: [-1, 120, 180, 90, Number.NaN] });
  expect(
    reminders.map(({ type, value, error }) => [type, value, error && inEnglish(error.id, error)]),
  ).toEqual([
    ['predefined', -1, null],
    ['predefined', 120, null],
    ['custom', 3, null],
    ['empty', null, '"90" is an invalid reminder'],
    ['custom', null, null],
  ]);
  // The way back loses the unusable values: 90 has become null, and hours that were never filled
  // in count as 0.
  expect(getNewModel({ reminders })).toEqual([-1, 120, 180, null, 0]);
});

// 24 hours equal the option of 1440 minutes, so that row changes its type; 3 hours match no option
// and stay custom.
test.each([
  ['3', 'custom', 180],
  ['-3', 'custom', 180],
  ['24', 'predefined', 1440],
  ['', 'predefined', 0],
])('leaving the hours input with "%s" gives a %s row of %i minutes', (text, type, minutes) => {
  const reminders = settleHours(typeHours(getNewState({}), 0, text), 0);
  expect([reminders[0]?.type, ...getNewModel({ reminders })]).toEqual([type, minutes]);
});

// The row with 180 holds 3 custom hours. Typing 5 hours is no repeat of the 5 minutes, and "03" in
// that same row isn't compared with itself.
test('only the same choice in another row is a duplicate', () => {
  const rows = getNewState({ model: [5, 180, -1, -1] });
  const errors = [
    chooseOption(rows, 3, 5)[3],
    typeHours(rows, 3, '3')[3],
    chooseOption(rows, 3, -1)[3],
    typeHours(rows, 3, '5')[3],
    typeHours(rows, 1, '03')[1],
  ].map((row) => Boolean(row?.error));
  expect(errors).toEqual([true, true, false, false, false]);
});
