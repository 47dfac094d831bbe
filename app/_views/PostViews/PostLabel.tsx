import { faCalendar } from '@fortawesome/free-regular-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';

/** Labels a recurring event; an asterisk marks the first of its series. */
export function PostLabel() {
  const { isRecurring, isLeading } = usePostContextState().recurringEvent;
  if (!useRecurringEventsEnabled() || !isRecurring) return null;
  return (
    <Bar>
      <Glyph icon={faCalendar} />
      <T6>
        <Translate id="recurring_event" />
        {isLeading && '*'}
      </T6>
    </Bar>
  );
}

const Bar = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.25rem 1rem;
  border-radius: 0.375rem 0.375rem 0 0;
  background: ${({ theme }) => theme.color.neutral[500]};
  color: ${({ theme }) => theme.color.white};
`;
