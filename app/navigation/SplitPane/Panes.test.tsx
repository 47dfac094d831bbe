import { act, fireEvent, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { ListItem } from './ListItem';
import { Panes } from './Panes';
import { SplitPaneContextProvider, useSplitPaneContext } from './SplitPaneContext';

vi.mock('./ResizableList', () => ({
  ResizableList: ({ children }: { children: ReactNode }) => children,
}));

function Details() {
  const { showDetails, setShowDetails } = useSplitPaneContext();
  return (
    <>
      <p>{showDetails ? 'reported' : 'not reported'}</p>
      <input aria-label="Comment" />
      <button type="button" onClick={() => setShowDetails(false)}>
        Back
      </button>
    </>
  );
}

const isInteractive = (element: HTMLElement) => element.closest('[inert]') === null;

test('one slide is interactive at a time; taps and arrow keys outside fields switch', () => {
  vi.useFakeTimers();
  renderThemed(
    <SplitPaneContextProvider showDetails={false}>
      <Panes
        isMobile
        listComponent={
          <ListItem clickable>
            <button type="button">Entry</button>
          </ListItem>
        }
        detailsComponent={<Details />}
      />
    </SplitPaneContextProvider>,
  );
  const entry = screen.getByText('Entry');
  const field = screen.getByLabelText('Comment');
  expect([isInteractive(entry), isInteractive(field)]).toEqual([true, false]);

  entry.focus();
  fireEvent.click(entry);
  expect([isInteractive(entry), isInteractive(field)]).toEqual([false, true]);
  expect(isInteractive(document.activeElement as HTMLElement)).toBe(true);
  fireEvent.keyDown(field, { key: 'ArrowLeft' });
  expect(isInteractive(field)).toBe(true);

  fireEvent.click(screen.getByText('Back'));
  expect(document.activeElement).toBe(entry);
  fireEvent.keyDown(entry, { key: 'ArrowRight' });
  expect(isInteractive(field)).toBe(true);
  expect(screen.getByText('not reported')).toBeTruthy();
  act(() => vi.advanceTimersByTime(350));
  expect(screen.getByText('reported')).toBeTruthy();
  expect(isInteractive(field)).toBe(true);
  vi.useRealTimers();
});

test.each([
  ['Enter in Chrome', { detail: 0 }, true],
  ['Enter in Firefox', { detail: 1, pointerType: '' }, true],
  ['a mouse', { detail: 1, pointerType: 'mouse' }, false],
])('details opened with %s', (_, click, takesFocus) => {
  renderThemed(
    <SplitPaneContextProvider showDetails={false}>
      <Panes
        isMobile={false}
        listComponent={<ListItem clickable>Entry</ListItem>}
        detailsComponent={<Details />}
      />
    </SplitPaneContextProvider>,
  );
  const event = new PointerEvent('click', { bubbles: true, ...click });
  fireEvent(screen.getByText('Entry'), event);
  expect(screen.getByRole('region') === document.activeElement).toBe(takesFocus);
});
