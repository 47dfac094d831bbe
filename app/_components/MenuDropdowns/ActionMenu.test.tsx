import { fireEvent, render, screen } from '@testing-library/react';
import { KitTheme } from 'app/Root/KitTheme';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { ActionMenu } from './ActionMenu';

// Mocked so that the menu needs no server.
vi.mock('app/_components/ShowHideWrapper', () => ({
  ShowHideWrapper: ({ children }: { children: ReactNode }) => children,
}));

it('moves the focus with the keyboard, and closes after a selection', () => {
  const calls: string[] = [];
  render(
    <ThemeProvider theme={defaultTheme}>
      <KitTheme>
        <ActionMenu
          open
          anchorEl={document.body}
          onClose={(_, reason) => calls.push(reason)}
          items={[
            { id: 'heading', type: 'divider', label: 'Post' },
            { id: 'edit', label: 'Edit' },
            {
              id: 'mute',
              label: 'Mute',
              isToggle: true,
              active: true,
              onClick: () => calls.push('mute'),
            },
          ]}
        />
      </KitTheme>
    </ThemeProvider>,
  );
  const menu = screen.getByRole('menu');
  expect(document.activeElement).toBe(menu);
  const edit = screen.getByRole('menuitem', { name: 'Edit' });
  const mute = screen.getByRole('menuitemcheckbox', { name: 'Mute', checked: true });
  for (const [key, row] of [
    ['ArrowDown', edit],
    ['ArrowUp', mute],
    ['ArrowDown', edit],
    ['End', mute],
  ] as const) {
    fireEvent.keyDown(menu, { key });
    expect(document.activeElement).toBe(row);
  }
  fireEvent.click(mute);
  expect(calls).toEqual(['mute', 'backdropClick']);
});
