import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, it } from 'vitest';
import { ActionMenu } from './ActionMenu';

it('moves the focus with the keyboard, and closes after a selection', async () => {
  const calls: string[] = [];
  await renderAs(
    'ada',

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
    />,
  );
  const menu = screen.getByRole('menu', { name: 'Menu' });
  expect(document.activeElement).toBe(menu);
  const edit = await screen.findByRole('menuitem', { name: 'Edit' });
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
