/*
 * Shows a MUI calendar limited to the allowed days and hands a finished choice to `onPick`, as
 * does the "Today" button. The caller owns the value and closes the calendar; the only state kept
 * here is a year chosen in months-only mode. That state isn't reset after a pick, so it relies on
 * the calendar being unmounted, as `DatePicker` does.
 */
import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs';
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import type { DateView } from '@mui/x-date-pickers/models';
import { PickerDay, type PickerDayProps } from '@mui/x-date-pickers/PickerDay';
import { dayjs } from 'app/_helpers/dayjs';
import { weekLocale } from 'app/_helpers/weekLocale';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { styled } from 'lib/styling';
import { brandEdge } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { allowedDays, type DayBounds, isAllowedDay } from './days';

interface CalendarProps {
  value: Dayjs | null;
  /**
   * These limit the grid and also decide whether "Today" is enabled.
   */
  bounds: DayBounds;
  monthsOnly?: boolean;
  onPick: (date: Dayjs) => void;
}

/** Days of the neighbouring months only fill the grid. */
const Day = (props: PickerDayProps) => (
  <PickerDay {...props} disabled={props.disabled || props.outsideCurrentMonth} />
);

/** A month view with a "Today" button. A picked day keeps the time of `value`. */
export function Calendar({ value, bounds, monthsOnly, onPick }: CalendarProps) {
  // `first` is the start of its day and `last` the end of its day, so both limits can be picked
  // themselves. A missing bound falls back to the range in `days.ts`.
  const { first, last } = allowedDays(bounds);
  // The month view takes its year from the value, so a chosen year must be kept until the pick.
  const [inChosenYear, setInChosenYear] = useState<Dayjs | null>(null);
  const { translate } = useTranslation();
  const localeText = {
    previousMonth: translate('date_previous_month'),
    nextMonth: translate('date_next_month'),
    // Gets the view that is open now, so the label names the other one: in the year view the
    // button leads back to the days.
    calendarViewSwitchingButtonAriaLabel: (view: DateView) =>
      translate(view === 'year' ? 'date_switch_view_days' : 'date_switch_view_years'),
  };
  return (
    <LocalizationProvider
      dateAdapter={AdapterDayjs}
      adapterLocale={weekLocale()}
      localeText={localeText}
    >
      <Month
        autoFocus
        showDaysOutsideCurrentMonth
        fixedWeekNumber={6}
        views={monthsOnly ? ['year', 'month'] : undefined}
        openTo={monthsOnly ? 'month' : undefined}
        value={inChosenYear ?? value}
        minDate={first}
        maxDate={last}
        slots={{ day: Day }}
        // Choosing a year is a "partial" change: it only turns the page. Fields parse and format
        // dates in the default locale.
        onChange={(date, state) => {
          // The adapter's dates carry the week locale. Without the reset, a format such as "MMM D,
          // YYYY" would print a German month name on a German page. Outside months-only mode,
          // partial changes are dropped.
          if (date && state === 'finish') onPick(date.locale(dayjs.locale()));
          else if (monthsOnly) setInChosenYear(date);
        }}
      />
      <Footer>
        <Button
          tertiary
          center
          width="6rem"
          text={translate('today')}
          disabled={!isAllowedDay(dayjs(), bounds)}
          onClick={() => onPick(dayjs())}
        />
      </Footer>
    </LocalizationProvider>
  );
}

/**
 * `:is()` counts as its strongest argument, a class, so the first rule ties with the one for days
 * outside the month, which wins only by coming later. The third `&` keeps a selected button's
 * colours above the hover and focus background.
 */
const Month = styled(DateCalendar)`
  max-width: 100%;

  && :is(button, .MuiPickersCalendarHeader-label, .MuiDayCalendar-weekDayLabel) {
    color: ${neutral(600)};
    font: 600 0.875rem ${({ theme }) => theme.font.family};
  }
  && .MuiPickersCalendarHeader-label {
    font-size: 1rem;
    font-weight: 700;
  }
  && svg {
    font-size: 1.5rem;
  }
  && button:is(:hover, :focus) {
    background: ${neutral(100)};
  }
  && button:focus-visible {
    outline: 2px solid ${neutral(600)};
  }
  && button:disabled {
    opacity: 0.5;
  }
  && .MuiPickerDay-dayOutsideMonth {
    color: ${neutral(400)};
  }
  && [aria-current='date'] {
    outline-color: ${neutral(400)};
  }
  &&& button.Mui-selected {
    background: ${({ theme }) => theme.color.primary};
    color: ${({ theme }) => theme.color.primaryText};
    box-shadow: ${brandEdge};
  }
`;

const Footer = styled.div`
  display: flex;
  justify-content: flex-end;
  padding: 0 0.75rem 0.75rem;
`;
