/** What screen readers say about drag-to-sort lists. */
export const sorting = {
  sort_cancelled: '%{name} was not moved.',
  sort_dropped: '%{name} dropped at position %{position} of %{total}.',
  sort_instructions:
    'To reorder, press Space, move with the arrow keys, and press Space again. Escape cancels.',
  sort_moved: '%{name} is now at position %{position} of %{total}.',
  sort_picked_up: '%{name} picked up at position %{position} of %{total}.',
};
