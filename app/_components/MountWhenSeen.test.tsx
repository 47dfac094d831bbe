import { fireEvent, render, screen } from '@testing-library/react';
import * as seen from 'app/_helpers/hooks/useSeen';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { MountWhenSeen } from './MountWhenSeen';

/** Nothing is seen by scrolling. */
function useUnseen() {
  const [isSeen, setIsSeen] = useState(false);
  return { ref: { current: null }, isSeen, markSeen: () => setIsSeen(true) };
}

test('the focus reaches the controls of rows that are not seen yet, in both directions', () => {
  vi.spyOn(seen, 'useSeen').mockImplementation(useUnseen);
  render(
    <>
      {['first', 'second', 'last'].map((name, index) => (
        <MountWhenSeen key={name} atOnce={index === 0} standIn={name}>
          <div>
            <input aria-label={`caption of ${name}`} />
            <button type="button">remove {name}</button>
          </div>
        </MountWhenSeen>
      ))}
      <button type="button">save</button>
    </>,
  );
  const focus = (text: string, from: HTMLElement) => {
    from.focus();
    fireEvent.focus(screen.getByText(text), { relatedTarget: from });
    return document.activeElement;
  };
  expect(screen.getAllByRole('textbox')).toHaveLength(1);
  const forwards = focus('second', screen.getByText('remove first'));
  expect(forwards).toBe(screen.getByLabelText('caption of second'));
  const backwards = focus('last', screen.getByText('save'));
  expect(backwards).toBe(screen.getByText('remove last'));
});
