/*
 * Draws the date of a day and, when there are events, a badge with their number. The caller
 * supplies the count and whether the day is today.
 */
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

interface DayHeadingProps {
  date: Date;
  isToday: boolean;
  eventCount: number;
}

/** The top of a day cell: its number of events and its date. */
export function DayHeading({ date, isToday, eventCount }: DayHeadingProps) {
  // Spells the number out for the badge's title. As a hook it runs even for a count of zero, when
  // no badge is shown.
  const label = useTranslate({ id: 'calendar_day_events', extraProps: { number: eventCount } });
  return (
    <Row>
      {eventCount > 0 && (
        <Count role="img" title={label}>
          {eventCount}
        </Count>
      )}
      <DayNumber data-today={isToday}>{date.getDate()}</DayNumber>
    </Row>
  );
}

const Row = styled.span`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;

const Count = styled.span`
  min-width: 1rem;
  border-radius: 0.5rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.6875rem;
  line-height: 1rem;
  text-align: center;
`;

/**
 * React writes the attribute for both values, so the selector must test for 'true'.
 */
const DayNumber = styled.span`
  font-size: 0.875rem;

  &[data-today='true'] {
    color: ${brandTextColor('primary')};
    font-weight: bold;
  }
`;
