/*
 * Renders a wrapping row of toggle buttons, one for each room it is given, and nothing when there
 * are none. It keeps no state: the parent says which rooms are on, and a click only hands back the
 * room's id.
 */
import { useTranslate } from 'app/_translate';
import type { EventRoom } from 'app/vantor/hooks/search/calendarEvents';
import { styled } from 'lib/styling';

interface CalendarLegendProps {
  eventRooms: readonly EventRoom[];
  /** The rooms whose events are shown. */
  toggledRoomIds: readonly number[];
  handleToggle: (roomId: number) => void;
}

/** The rooms in their colours. Each can be switched off. */
export function CalendarLegend({ eventRooms, toggledRoomIds, handleToggle }: CalendarLegendProps) {
  // Stays above the early return, because React needs the same hooks in the same order on each
  // render.
  const label = useTranslate({ id: 'rooms' });
  if (!eventRooms.length) return null;
  return (
    <List aria-label={label}>
      {eventRooms.map(({ id, name, color }) => (
        <li key={id}>
          <Entry
            type="button"
            aria-pressed={toggledRoomIds.includes(id)}
            onClick={() => handleToggle(id)}
          >
            <Dot style={{ background: color }} />
            {name}
          </Entry>
        </li>
      ))}
    </List>
  );
}

const List = styled.ul`
  display: flex;
  flex-wrap: wrap;
  margin: 0;
  padding: 0;
  list-style: none;
`;

/**
 * The strike-through hangs on `aria-pressed`, so the look and the announced state can't drift
 * apart.
 */
const Entry = styled.button`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  padding: 0.25rem 0.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 0.875rem / 1.5rem ${({ theme }) => theme.font.family};
  text-align: left;
  cursor: pointer;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }

  &[aria-pressed='false'] {
    text-decoration: line-through;
  }
`;

/**
 * Keeps the room's colour in forced-colours mode, and its size beside a long name.
 */
const Dot = styled.span`
  forced-color-adjust: none;
  flex: none;
  width: 0.75rem;
  height: 0.75rem;
  border-radius: 50%;
`;
