/*
 * Drives a three-item list through the press-to-move buttons, without any dragging.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Sortable } from './Sortable';

/**
 * Only records the press and removes nothing, so the order stays under the control of the moves.
 */
const onRemove = vi.fn();

function Teas() {
  const [teas, setTeas] = useState(['Assam', 'Oolong', 'Sencha'].map((id) => ({ id })));
  return (
    <Sortable items={teas} getLabel={({ id }) => id} onSort={setTeas}>
      {({ id }, { ref, handleRef }) => (
        <div ref={ref}>
          <div ref={handleRef} data-testid="tea">
            {id}
            <button type="button" onClick={onRemove}>
              Remove {id}
            </button>
          </div>
          <p>About {id}</p>
        </div>
      )}
    </Sortable>
  );
}

test('an item pressed at its handle moves by buttons; its own buttons keep their presses', () => {
  Element.prototype.scrollIntoView ??= () => {};
  renderThemed(<Teas />);
  // Reads the first text node alone, as the handle's full text would include "Remove".
  const order = () => screen.getAllByTestId('tea').map((tea) => tea.firstChild?.textContent);
  const move = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }));

  // Neither a button inside the handle nor text outside it may bring up the move buttons.
  fireEvent.click(screen.getByText('Remove Assam'));
  fireEvent.click(screen.getByText('About Assam'));
  expect(onRemove).toHaveBeenCalledOnce();
  expect(screen.queryByRole('button', { name: /towards the end/ })).toBeNull();

  fireEvent.click(screen.getByText('Assam'));
  move(/Assam towards the end/);
  move(/Assam towards the end/);
  expect(order()).toEqual(['Oolong', 'Sencha', 'Assam']);
  // Assam is already last, so this press does nothing and the next one moves it from index 2 to 1.
  move(/Assam towards the end/);
  move(/Assam towards the start/);
  expect(order()).toEqual(['Oolong', 'Assam', 'Sencha']);
});
