import { act, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { type ControlProps, type FieldError, withWrapper } from './withWrapper';

test("shows the control's error or validationError, whichever changed last", () => {
  let report: ControlProps['onError'];
  const Field = withWrapper(({ onError }: ControlProps) => {
    report = onError;
    return null;
  });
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
  rerender(field(tooLong));
  expect(shown()).toBeUndefined();

  rerender(field({ message: 'Too short' }));
  expect(shown()).toBe('Too short');
  rerender(field(undefined));
  expect(shown()).toBe('Too short');
  act(() => report?.({ message: 'No date' }));
  expect(shown()).toBe('No date');
  rerender(field(null));
  expect(shown()).toBeUndefined();

  expect(report).toBe(firstReport);
  expect(ignored).not.toHaveBeenCalled();
});
