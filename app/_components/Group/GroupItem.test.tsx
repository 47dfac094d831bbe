/*
 * Renders a full group card and checks its text and which handler a click reaches.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { GroupItem } from './GroupItem';

test('a card shows kind, role and counts, and removing is no click on the card', async () => {
  const counts = { memberCount: 1, roomCount: 2, pluginCount: 0 };
  const handlers = { onClick: vi.fn(), onRemoveClick: vi.fn() };
  const { container } = await renderAs(
    'ada',
    <GroupItem
      group={{ id: 12, name: 'Sales', type: 'sync', ...counts }}
      roomOwnership="owner"
      showRemoveButton
      {...handlers}
    />,
  );
  // The pieces are separate elements, so their texts join without spaces. A count of 1 takes the
  // singular, 0 the plural.
  expect(container.textContent).toContain('Sales (ID:12)SyncOwner1 member2 rooms0 plugins');

  fireEvent.click(screen.getByRole('button', { name: 'Remove Sales' }));
  expect(handlers.onRemoveClick).toHaveBeenCalledWith(12);
  expect(handlers.onClick).not.toHaveBeenCalled();
  // The counts lie inside the card's row, so a click on them bubbles up to its handler.
  fireEvent.click(screen.getByText('2 rooms'));
  expect(handlers.onClick).toHaveBeenCalledWith(12);
});
