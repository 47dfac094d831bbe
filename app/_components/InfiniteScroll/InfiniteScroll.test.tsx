/*
 * Drives the list through a stubbed observer, since visibility has to be set by hand here. The
 * first test covers when `fetchMore` is called, the second when the spinner gives way to rows.
 * Call `watchEnd` before rendering, as the list creates its observer on mount.
 */
import { act, screen } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, it, vi } from 'vitest';
import { InfiniteScroll } from './InfiniteScroll';

/** Stubs IntersectionObserver. Returns a function that sets whether the list's end is in view. */
function watchEnd() {
  // Holds the callback of the observer constructed last, and stays undefined until a list has
  // mounted.
  let report: IntersectionObserverCallback | undefined;
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(callback: IntersectionObserverCallback) {
        report = callback;
      }
      observe() {}
      disconnect() {}
    },
  );
  return (isIntersecting: boolean) =>
    act(() =>
      report?.([{ isIntersecting } as IntersectionObserverEntry], {} as IntersectionObserver),
    );
}

it('fetches more when its end comes into view or the next page changes', () => {
  const showEnd = watchEnd();
  const list = (fetchMore: () => void, hasMore: boolean) => (
    <InfiniteScroll
      data={[{ id: 1 }, { id: 2 }]}
      listItemComponent={({ id }) => id}
      fetchMore={fetchMore}
      hasMore={hasMore}
    />
  );
  const second = vi.fn();
  const third = vi.fn();
  const { rerender } = renderThemed(list(second, true));
  expect(second).not.toHaveBeenCalled();
  showEnd(true);
  // The same `fetchMore` again must not fetch a page twice.
  rerender(list(second, true));
  expect(second).toHaveBeenCalledTimes(1);
  // The end is still in view, so a new `fetchMore` is called without another scroll.
  rerender(list(third, true));
  expect(third).toHaveBeenCalledTimes(1);
  rerender(list(third, false));
  // Leaving and re-entering the view would fetch again, but `hasMore` is now false.
  showEnd(false);
  showEnd(true);
  expect(third).toHaveBeenCalledTimes(1);
});

it('shows a spinner only in place of an empty list', () => {
  watchEnd();
  const list = (data: { id: number }[]) => (
    <InfiniteScroll
      data={data}
      loading
      fetchMore={() => {}}
      listItemComponent={({ id }) => `Row ${id}`}
      loaderText="Loading rows"
    />
  );
  const { rerender } = renderThemed(list([]));
  screen.getByText('Loading rows');
  rerender(list([{ id: 1 }]));
  screen.getByText('Row 1');
  expect(screen.queryByText('Loading rows')).toBeNull();
});
