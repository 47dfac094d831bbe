/*
 * Checks which rows a long list keeps in the DOM, and where focus goes when rows disappear. Layout
 * is faked through prototype getters, because the test DOM measures nothing; rows are found by the
 * label of their input, whose parent is the element that carries the position and takes the focus.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { LongList } from './LongList';

const HEIGHT = 100;

/** Gives the page a layout. Returns a function that scrolls the list to a row. */
function layOutRows() {
  // Scrolling moves the reported top upwards: row index 500 gives -500 * 100 = -50000, which
  // brings the row with id 501 to the top, as ids start at 1.
  let top = 0;
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(HEIGHT);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, top),
  );
  return (row: number) => {
    top = -row * HEIGHT;
    fireEvent.scroll(document);
  };
}

const numbered = (length: number) => Array.from({ length }, (_, index) => ({ id: index + 1 }));
const listOf = (items: { id: number }[]) => (
  <LongList
    items={items}
    refreshRows={undefined}
    renderItem={({ id }) => <input aria-label={`Row ${id}`} />}
  />
);
const list = (length: number) => listOf(numbered(length));
const row = (id: number) => screen.queryByRole('textbox', { name: `Row ${id}` });

test('rows come and go with scrolling, but not what was typed, nor the way on by keyboard', async () => {
  const scrollTo = layOutRows();
  renderThemed(list(1000));
  const used = row(3) as HTMLInputElement;
  used.focus();
  fireEvent.change(used, { target: { value: 'Tea' } });

  scrollTo(500);
  await waitFor(() => expect(row(501)).not.toBeNull());
  expect(row(501)?.parentElement?.ariaPosInSet).toBe('501');
  // Row 3 has the focus, so it stays with its neighbours 2 and 4, which lets Tab move on in either
  // direction. Rows 400 and 600 are too far from 501 to be rendered.
  expect([1, 2, 3, 4, 5, 400, 600].map((id) => Boolean(row(id)))).toEqual([
    false,
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
  expect(document.activeElement).toBe(used);
  expect(used.value).toBe('Tea');
});

test('a short list is there as a whole, so that the browser’s search finds it', () => {
  renderThemed(list(100));
  expect(screen.getAllByRole('textbox')).toHaveLength(100);
});

test('the row that takes the place of a removed one gets its focus', () => {
  // The DOM of these tests has no animations.
  vi.spyOn(window, 'matchMedia').mockReturnValue({ ...matchMedia(''), matches: true });
  const { rerender } = renderThemed(list(3));
  // Filters the full three rows each time, so a call names every row that is gone, not just the
  // newly removed ones.
  const without = (...removed: number[]) =>
    rerender(listOf(numbered(3).filter(({ id }) => !removed.includes(id))));
  row(2)?.focus();
  without(2);
  expect(document.activeElement).toBe(row(3)?.parentElement);
  // Nothing follows the removed row 3, so focus falls back to the row before it.
  without(2, 3);
  expect(document.activeElement).toBe(row(1)?.parentElement);

  // With no row focused beforehand, a removal must not pull focus into the list.
  (document.activeElement as HTMLElement).blur();
  without(1, 2);
  expect(document.activeElement).toBe(document.body);
});
