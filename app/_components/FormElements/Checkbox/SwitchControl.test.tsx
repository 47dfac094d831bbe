import { fireEvent, render, screen } from '@testing-library/react';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { expect, it, vi } from 'vitest';
import { SwitchControl, type SwitchControlProps } from './SwitchControl';

it('ignores clicks while locked or loading', () => {
  const onChange = vi.fn();
  const control = (switchProps: SwitchControlProps) => (
    <ThemeProvider theme={defaultTheme}>
      <SwitchControl checked={false} onChange={onChange} {...switchProps} />
    </ThemeProvider>
  );
  const { rerender } = render(control({ loading: true }));
  const toggle = () => fireEvent.click(screen.getByRole('switch'));
  toggle();
  rerender(control({ locked: true }));
  toggle();
  expect(onChange).not.toHaveBeenCalled();
  rerender(control({}));
  toggle();
  expect(onChange).toHaveBeenCalledOnce();
});
