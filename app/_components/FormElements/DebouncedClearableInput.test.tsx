/*
 * Runs the debounced text field on fake timers and checks when it reports typed text and when a
 * new `value` prop may replace that text. `open` renders the field once; the helpers it returns
 * then type, rerender with another value or let time pass, in the order in which a user and a
 * parent would act.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { beforeEach, expect, it, vi } from 'vitest';
import { DebouncedClearableInput } from './DebouncedClearableInput';

vi.mock('app/_translate', () => ({
  useTranslate: ({ defaultText }: { defaultText: string }) => defaultText,
}));

beforeEach(() => void vi.useFakeTimers());
function open() {
  const onChange = vi.fn();
  const field = (value: string) => <DebouncedClearableInput value={value} onChange={onChange} />;
  const { rerender } = renderThemed(field(''));
  const input = screen.getByRole<HTMLInputElement>('textbox');
  return {
    input,
    onChange,
    setValue: (value: string) => rerender(field(value)),
    type: (value: string) => fireEvent.change(input, { target: { value } }),
    pause: (ms: number) => act(() => vi.advanceTimersByTime(ms)),
  };
}

it('debounces both typing and the clear button', () => {
  const { type, pause, onChange } = open();
  for (const text of ['k', 'ki', 'kil']) {
    type(text);
    pause(100);
  }
  expect(onChange).not.toHaveBeenCalled();
  // Together with the 100 ms after "kil" this makes up the default delay of 300 ms.
  pause(200);
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  pause(300);
  expect(onChange.mock.calls.map(([text]) => text)).toEqual(['kil', '']);
});

it('accepts a new value prop, but not while somebody types', () => {
  const { type, pause, setValue, input, onChange } = open();
  type('ki');
  pause(300);
  type('kiln');
  // "ki" merely echoes the last report, whereas "glass" is new but arrives while "kiln" is
  // pending.
  setValue('ki');
  expect(input.value).toBe('kiln');
  setValue('glass');
  expect(input.value).toBe('kiln');
  pause(300);
  expect(onChange.mock.calls.map(([text]) => text)).toEqual(['ki', 'kiln']);
  setValue('cup');
  expect(input.value).toBe('cup');
});
