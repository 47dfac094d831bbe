import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { KitTheme } from 'app/Root/KitTheme';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DebouncedClearableInput } from './DebouncedClearableInput';

vi.mock('app/_translate', () => ({
  useTranslate: ({ defaultText }: { defaultText: string }) => defaultText,
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

function open() {
  const onChange = vi.fn();
  const field = (value: string) => (
    <ThemeProvider theme={defaultTheme}>
      <KitTheme>
        <DebouncedClearableInput value={value} onChange={onChange} />
      </KitTheme>
    </ThemeProvider>
  );
  const { rerender } = render(field(''));
  const input = screen.getByRole<HTMLInputElement>('textbox');
  return {
    input,
    onChange,
    answer: (value: string) => rerender(field(value)),
    type: (value: string) => fireEvent.change(input, { target: { value } }),
    pause: (ms: number) => act(() => vi.advanceTimersByTime(ms)),
  };
}

it('reports a text once its writer pauses, and the clear button likewise', () => {
  const { type, pause, onChange } = open();
  for (const text of ['k', 'ki', 'kil']) {
    type(text);
    pause(100);
  }
  expect(onChange).not.toHaveBeenCalled();
  pause(200);
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  pause(300);
  expect(onChange.mock.calls).toEqual([['kil'], ['']]);
});

it('lets the screen replace the text, but not by its late answer to an older one', () => {
  const { type, pause, answer, input, onChange } = open();
  type('ki');
  pause(300);
  type('kiln');
  answer('ki');
  expect(input.value).toBe('kiln');
  answer('glass');
  expect(input.value).toBe('glass');
  pause(300);
  expect(onChange.mock.calls).toEqual([['ki']]);
});
