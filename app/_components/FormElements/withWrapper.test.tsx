/*
 * Checks which of two competing errors a wrapped control shows, and how empty required fields hold
 * up a save. Both tests wrap a stub control, rerender it with other props and look at the elements
 * with the role `alert`.
 */
import { act, screen } from '@testing-library/react';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { type ControlProps, type FieldError, withWrapper } from './withWrapper';

test("shows the control's error or validationError, whichever changed last", () => {
  // Takes the handler out of the stub, so that the test can report errors as a control would.
  let report: ControlProps['onError'];
  const Field = withWrapper(({ onError }: ControlProps) => {
    report = onError;
    return null;
  });
  // Spread in below because the wrapper's props leave out `onError`. The wrapper sets its own
  // handler after the remaining props, so this one is overridden.
  const ignored = vi.fn();
  const field = (validationError?: FieldError | null) => (
    <Field {...{ onError: ignored }} validationError={validationError} />
  );
  const shown = () => screen.queryByRole('alert')?.textContent;
  const tooLong = { message: 'Too long' };

  const { rerender } = renderThemed(field(tooLong));
  const firstReport = report;
  expect(shown()).toBe('Too long');
  act(() => report?.(null));
  // The same object again is no change, so the error that the control cleared stays away.
  rerender(field(tooLong));
  expect(shown()).toBeUndefined();

  rerender(field({ message: 'Too short' }));
  expect(shown()).toBe('Too short');
  // Going to undefined is a change, but leaves the error as it is; null is what clears it, as
  // below.
  rerender(field(undefined));
  expect(shown()).toBe('Too short');
  act(() => report?.({ message: 'No date' }));
  expect(shown()).toBe('No date');
  rerender(field(null));
  expect(shown()).toBeUndefined();

  // The handler is a state setter, so a control may rely on its identity across renders.
  expect(report).toBe(firstReport);
  expect(ignored).not.toHaveBeenCalled();
});

test('an empty required field holds up the save, and says so until it is filled in', () => {
  const Field = withWrapper(({ value }: { value: string }) => <input readOnly value={value} />);
  const form = new PendingInputs();
  const fields = (first: string, second: string) => (
    <PendingInputsContext value={form}>
      <Field required value={first} />
      <Field required value={second} />
    </PendingInputsContext>
  );
  const shown = () => screen.queryAllByRole('alert').length;
  const maySave = vi.fn();
  const save = () => act(() => maySave(form.finish()));

  // A lone space counts as empty too.
  const { rerender } = renderThemed(fields(' ', ''));
  expect(shown()).toBe(0);
  save();
  expect(maySave).toHaveBeenLastCalledWith(false);
  expect(shown()).toBe(2);
  const [field] = screen.getAllByRole('textbox');
  expect(document.activeElement).toBe(field);
  expect(field?.getAttribute('aria-describedby')).toBe(screen.getAllByRole('alert')[0]?.id);
  rerender(fields('Bees', 'Hives'));
  expect(shown()).toBe(0);
  expect(field?.hasAttribute('aria-describedby')).toBe(false);
  save();
  expect(maySave).toHaveBeenLastCalledWith(true);
  // Once a save has been tried, a field that is emptied again complains without another save.
  rerender(fields('Bees', ''));
  expect(shown()).toBe(1);
});
