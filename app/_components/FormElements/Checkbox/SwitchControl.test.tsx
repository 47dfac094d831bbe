import { fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, it, vi } from 'vitest';
import { SwitchControl, type SwitchControlProps } from './SwitchControl';

it('ignores clicks while locked or loading', () => {
  const onChange = vi.fn();
  const control = (switchProps: SwitchControlProps) => (
    <SwitchControl checked={false} onChange={onChange} {...switchProps} />
  );
  const { rerender } = renderThemed(control({ loading: true }));
  const toggle = () => fireEvent.click(screen.getByRole('switch'));
  toggle();
  rerender(control({ locked: true }));
  toggle();
  expect(onChange).not.toHaveBeenCalled();
  rerender(control({}));
  toggle();
  expect(onChange).toHaveBeenCalledOnce();
});
