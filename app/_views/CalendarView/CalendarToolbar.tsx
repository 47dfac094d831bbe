/*
 * Shows the current period as a heading, with buttons for the previous page, today and the next
 * page. The date belongs to the parent: a button computes a new one and passes it to `onChange`,
 * and the title follows when it comes back as a prop.
 */
import { faChevronLeft, faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { dayjs } from 'app/_helpers/dayjs';
import { pageLanguage } from 'app/_helpers/localDate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { Glyph } from 'lib/components/Glyph';
import { styled, T4 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { type CalendarViewType, pageOf, pageUnit } from './calendarPages';

/**
 * Keyed by the unit of a page rather than by view, so the list shares the month's format.
 */
const titleFormats = {
  month: { month: 'long', year: 'numeric' },
  week: { day: 'numeric', month: 'short', year: 'numeric' },
  day: { day: 'numeric', month: 'long', year: 'numeric' },
} as const;

interface CalendarToolbarProps {
  view: CalendarViewType;
  date: Dayjs;
  /**
   * Gets some day of the new page, in the locale of `date`. The today button copies that locale,
   * because the first day of the week is read from it.
   */
  onChange: (date: Dayjs) => void;
}

/** The shown period, and the buttons that turn the page. */
export function CalendarToolbar({ view, date, onChange }: CalendarToolbarProps) {
  const { translate } = useTranslation();
  // Title and buttons share this unit, so a click moves by exactly the period shown. In the list
  // that is a month, and 31 January leads to the last day of February.
  const unit = pageUnit[view];
  const { first, last } = pageOf(view, date);
  // `formatRange` writes shared parts once: a whole month gives a single month and year, a week
  // both of its ends.
  const format = new Intl.DateTimeFormat(pageLanguage(), titleFormats[unit]);
  return (
    <Row>
      <Title aria-live="polite">{format.formatRange(first.toDate(), last.toDate())}</Title>
      <PageButton
        type="button"
        aria-label={translate('calendar_previous')}
        onClick={() => onChange(date.subtract(1, unit))}
      >
        <Glyph icon={faChevronLeft} />
      </PageButton>
      <PageButton type="button" onClick={() => onChange(dayjs().locale(date.locale()))}>
        {translate('today')}
      </PageButton>
      <PageButton
        type="button"
        aria-label={translate('calendar_next')}
        onClick={() => onChange(date.add(1, unit))}
      >
        <Glyph icon={faChevronRight} />
      </PageButton>
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  margin: 0.25rem 0;
`;

const Title = styled(T4.withComponent('h2'))`
  flex: 1;
  margin: 0 0.25rem;
`;

const PageButton = styled.button`
  min-width: 2.5rem;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${brandTextColor('primary')};
  font: 600 1rem ${({ theme }) => theme.font.family};
  cursor: pointer;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
