/*
 * Offers one button for each supported calendar. A click builds an address on the server of the
 * current `domain_name`, with the post's id in the path and the calendar's name in the query, and
 * hands it to `openExternalLink`. Nothing is loaded or stored here.
 */
import { faCalendarPlus } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { serverOrigin } from 'app/native/serverOrigin';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { useAppSettings } from 'lib/ui';

/**
 * Each name is the visible text, the React key and, in lower case, the `cal` parameter: 'iCal' is
 * requested as `cal=ical`. So the names must be unique, and a new wording changes the request too.
 */
const CALENDARS = ['Google', 'Outlook', 'iCal', 'Yahoo'];

/** Links that add an event to the member's external calendar. */
export function PersonalCalendarAddWidget({ postId }: { postId: number }) {
  const { domain_name } = useAppSettings();
  const open = (calendar: string) => {
    const query = `cal=${calendar.toLowerCase()}`;
    openExternalLink(`${serverOrigin(domain_name)}/ics_for_post/${postId}/events.json?${query}`);
  };
  return (
    <Container fullWidth={false}>
      <Row>
        <Glyph icon={faCalendarPlus} />
        <T6>
          <Translate id="add_to_my_calendar" />
        </T6>
      </Row>
      <Calendars>
        {CALENDARS.map((calendar) => (
          <li key={calendar}>
            <CalendarLink type="button" onClick={() => open(calendar)}>
              {calendar}
            </CalendarLink>
          </li>
        ))}
      </Calendars>
    </Container>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

const Calendars = styled.ul`
  display: flex;
  flex-wrap: wrap;
  margin: 0.25rem 0 0;
  padding: 0;
  list-style: none;

  li + li::before {
    content: '|';
    margin: 0 0.5rem;
    color: ${({ theme }) => theme.color.neutral[400]};
  }
`;

/**
 * A button that looks like a link, since its address is put together on click.
 */
const CalendarLink = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: ${brandTextColor('primary')};
  font: 600 0.875rem / 1.5rem ${({ theme }) => theme.font.family};
  cursor: pointer;

  &:hover {
    text-decoration: underline;
  }
`;
