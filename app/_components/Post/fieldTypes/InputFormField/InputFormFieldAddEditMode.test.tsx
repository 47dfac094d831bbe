import { fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { InputFormFieldAddEditMode } from './InputFormFieldAddEditMode';

test('reports prefilled values until the user types, and never reports invalid text', () => {
  const onChange = vi.fn();
  const field = (preFilledValue: string) => (
    <InputFormFieldAddEditMode
      label={{ input: 'Cups' }}
      validationRegex="/[0-9]*/"
      savedValue={null}
      preFilledValue={preFilledValue}
      onChange={onChange}
    />
  );
  const { rerender } = renderThemed(field('1'));
  const box = screen.getByRole<HTMLInputElement>('textbox');
  rerender(field('2'));
  expect(box.value).toBe('2');

  for (const value of ['25', '25x']) fireEvent.change(box, { target: { value } });
  rerender(field('3'));
  expect(box.value).toBe('25');
  expect(onChange.mock.calls).toEqual([['1'], ['2'], ['25']]);

  // A keyboard that is still composing would enter the digits again.
  fireEvent.input(box, { target: { value: '25x' }, isComposing: true });
  expect(box.value).toBe('25x');
  expect(onChange).toHaveBeenCalledTimes(3);
});
