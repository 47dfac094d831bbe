/*
 * Requests the calendar's events month by month and reports loading from the moment a page is
 * turned. The first effect searches without a month; the second compares the shown months with the
 * previous ones and requests the new ones after a delay.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { useSearchForEvents } from 'app/vantor/hooks/search/query/useSearchForEvents';
import { useEffect, useRef, useState } from 'react';
import { monthYearOf } from './calendarPages';

/** Milliseconds between turning a page and requesting its events. */
const PAGING_DELAY = 200;

/** Loads the current month on mount, and the shown months whenever they change. */
export function useCalendarEvents(roomId: number | undefined, shownMonths: readonly string[]) {
  const { searchEvents, loading, ...search } = useSearchForEvents(roomId);
  const [openingMonth] = useState(() => monthYearOf(dayjs()));
  const lastRequested = useRef<readonly string[]>([openingMonth]);
  // A count, because delays can overlap: two quick page turns make it 2, and loading holds until
  // both have fired.
  const [scheduled, setScheduled] = useState(0);

  useEffect(() => {
    void searchEvents(roomId ? { roomId } : undefined);
  }, [searchEvents, roomId]);

  useEffect(() => {
    const missing = shownMonths.filter((month) => !lastRequested.current.includes(month));
    // Only the latest months are kept, so going back to an earlier one requests it again.
    lastRequested.current = shownMonths;
    if (!missing.length) return;
    setScheduled((count) => count + 1);
    setTimeout(() => {
      for (const month of missing) {
        const monthYear = month === openingMonth ? undefined : month;
        void searchEvents({ monthYear, roomId });
      }
      setScheduled((count) => count - 1);
    }, PAGING_DELAY);
  }, [shownMonths, openingMonth, searchEvents, roomId]);

  return { ...search, loading: loading || scheduled > 0 };
}
