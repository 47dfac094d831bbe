/*
 * Drives the date pickers through their text fields, buttons and calendar, and compares what the
 * callbacks receive with what the fields show. Dates are typed as MM/DD/YYYY, except in the last
 * test, which passes its own format and changes the page's locale.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { dayjs } from 'app/_helpers/dayjs';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { renderAs } from 'app/testing/renderAs';
import { setPageLocale } from 'lib/phrases';
import { expect, test, vi } from 'vitest';
import { DatePicker } from './DatePicker';
import { DateTimePicker } from './DateTimePicker';

/**
 * Reads the time in the device's zone, which is also the picker's default, so the expected numbers
 * hold wherever the tests run.
 */
const seconds = (time: string) => dayjs(time).unix();
const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });

/**
 * There is no `defaultValue`, so the picker starts without a day or time. The start time equals
 * the lower bound, 03/04/2090 at 10:00.
 */
async function renderPicker() {
  const onChange = vi.fn();
  await renderAs(
    'jun',
    <DateTimePicker
      showTime
      label="End"
      startTime="2090-03-04T10:00"
      disableBefore="2090-03-04T10:00"
      onChange={onChange}
    />,
  );
  return { onChange, date: await screen.findByRole('textbox', { name: 'End' }) };
}

// The typed day comes without a time and gets the quarter hour after 10:00, so 10:15. The typed
// 17:07 then replaces it, and the day picked in the calendar keeps 17:07.
test('every report is the day shown at the time shown', async () => {
  const { onChange, date } = await renderPicker();
  expect(screen.getByLabelText<HTMLInputElement>('Time').value).toBe('');
  type(date, '03/04/2090');
  type(screen.getByLabelText('Time'), '17:07');
  fireEvent.click(screen.getByRole('button', { name: 'Choose date End' }));
  // The grid's filler days come from the end of February and the start of April, so "20" names one
  // cell only.
  fireEvent.click(screen.getByRole('gridcell', { name: '20' }));
  expect(onChange.mock.calls.flat()).toEqual(
    ['2090-03-04T10:15', '2090-03-04T17:07', '2090-03-20T17:07'].map(seconds),
  );
});

// The three texts fail for different reasons: missing zeros under strict parsing, a day before the
// bound, and a day that February doesn't have.
test('a mistyped or disallowed date is explained and not reported', async () => {
  const { onChange, date } = await renderPicker();
  for (const [text, message] of [
    ['3/5/2090', 'Enter a date as MM/DD/YYYY.'],
    ['03/03/2090', 'The earliest possible date is 03/04/2090.'],
    ['02/30/2091', 'Enter a date as MM/DD/YYYY.'],
  ] as const) {
    date.focus();
    type(date, text);
    // The window loses the focus, the field doesn't.
    fireEvent.blur(date);
    expect(screen.queryByRole('alert')).toBeNull();
    // This takes the focus away for real, and only then may the message appear.
    act(() => date.blur());
    screen.getByText(message);
    // Empty text is neither a day nor a problem, so the message goes and the next round starts
    // afresh.
    type(date, '');
    expect(screen.queryByRole('alert')).toBeNull();
  }
  // While the field holds a mistyped day, the time is stored but not reported. The corrected day
  // then goes out once, together with the stored 17:07.
  type(date, '3/5/2090');
  type(screen.getByLabelText('Time'), '17:07');
  expect(onChange).not.toHaveBeenCalled();
  type(date, '03/05/2090');
  expect(onChange.mock.calls).toEqual([[seconds('2090-03-05T17:07')]]);
});

test('a form is not sent while it shows a date that is none, also from a dialog above it', async () => {
  const form = new PendingInputs();
  const send = vi.fn();
  // Passes on the result of `finish()`, so `false` stands for a form that must not be sent.
  const press = () => act(() => send(form.finish()));
  const picker = (isBelowDialog: boolean) => (
    <PendingInputsContext value={form}>
      <div inert={isBelowDialog}>
        <DatePicker label="Day" value="2090-03-04" />
      </div>
    </PendingInputsContext>
  );
  const { rerender } = await renderAs('jun', picker(false));
  const field = await screen.findByRole<HTMLInputElement>('textbox', { name: 'Day' });
  type(field, '3/5/2090');
  press();
  expect(send).toHaveBeenLastCalledWith(false);
  expect(document.activeElement).toBe(field);
  screen.getByText('Enter a date as MM/DD/YYYY.');
  expect(field.validity.valid).toBe(false);
  // Browsers don't focus anything inside an `inert` element, so the refusal must not depend on the
  // field taking the focus.
  rerender(picker(true));
  press();
  expect(send).toHaveBeenLastCalledWith(false);
});

// 03/02 lies before the first bound and is held back. Moving the bound to 03/01 reports it without
// further typing, and at midnight, as there is no time field.
test('a refused date is reported once the bounds allow it', async () => {
  const onChange = vi.fn();
  const from = (day: string) => (
    <DateTimePicker label="End" disableBefore={day} onChange={onChange} />
  );
  const { rerender } = await renderAs('jun', from('2090-03-04'));
  type(await screen.findByRole('textbox', { name: 'End' }), '03/02/2090');
  rerender(from('2090-03-01'));
  expect(onChange.mock.calls).toEqual([[seconds('2090-03-02')]]);
});

// The `value` prop stays the same throughout. Without `onClear` the blur brings its text back;
// with it, the field stays empty.
test('an emptied field is cleared only for a caller that takes no date', async () => {
  const onChange = vi.fn();
  const onClear = vi.fn();
  const picker = (props: object) => (
    <DatePicker aria-label="Day" value="2090-03-04" onChange={onChange} {...props} />
  );
  const { rerender } = await renderAs('jun', picker({}));
  const field = await screen.findByRole<HTMLInputElement>('textbox', { name: 'Day' });
  const empty = () => {
    type(field, '');
    fireEvent.blur(field);
  };
  empty();
  expect(field.value).toBe('03/04/2090');
  rerender(picker({ onClear }));
  empty();
  expect(field.value).toBe('');
  expect(onClear).toHaveBeenCalledOnce();
  expect(onChange).not.toHaveBeenCalled();
});

test('in German the week starts on Monday, and a picked date keeps its format', async () => {
  const german = { value: '2090-03-04', format: 'MMM D, YYYY', 'aria-label': 'Day' };
  await renderAs('jun', <DatePicker {...german} />);
  const field = await screen.findByRole<HTMLInputElement>('textbox', { name: 'Day' });
  // Set before the calendar opens, because the calendar reads the week's locale when it renders.
  setPageLocale('de-CH');
  fireEvent.click(screen.getByRole('button', { name: 'Choose date' }));
  expect(screen.getAllByRole('columnheader')[0]?.getAttribute('aria-label')).toBe('Montag');
  fireEvent.click(screen.getByRole('gridcell', { name: '20' }));
  expect(field.value).toBe('Mar 20, 2090');
});
