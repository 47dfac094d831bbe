/*
 * Wraps the default answer control with what an event adds: a line for the seats, a message once
 * the event is over, and the reasons why an answer is locked. The dates come from another field of
 * the saved post, while the capacity and the reader's answer come from this field's own value.
 * When the event is full for this reader, the control isn't rendered at all, so neither the closed
 * message nor the lock reasons show then.
 */
import { Translate } from 'app/_translate';
import { propsOf } from 'app/vantor/hooks/posts/KnownPost';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import { usePostContextState } from '../../PostContext/PostContext';
import { savedValue as savedValueOf } from '../../PostContext/savedValue';
import { asEventDatetime } from '../EventDatetime/EventDatetimeValue';
import { FieldType } from '../FieldType';
import { ValueLine } from '../ValueLine';
import { getCapacity, getLockouts, isEventOver } from './attendance';
import {
  ViewerInputDefaultViewMode,
  type ViewerInputViewModeProps,
} from './ViewerInputDefaultViewMode';

/**
 * Non-breaking, because an ordinary space would collapse and leave the line without the height of
 * its text.
 */
const BLANK = '\u00a0';

/** An event's RSVP control, subject to its capacity and lockout times. */
export function EventsViewerInputViewMode(props: ViewerInputViewModeProps) {
  const { savedValue } = props;
  const { saved, recurringEvent } = usePostContextState();
  const isRecurring = useRecurringEventsEnabled() && recurringEvent.isRecurring;
  const event = asEventDatetime(savedValueOf(saved, FieldType.eventDatetime));
  // The clock is read while rendering, so an end or a lockout that passes while the page is open
  // takes effect at the next render.
  const isOver = isEventOver(event, propsOf(saved).status, Date.now());

  const { hasLimit, isLimited, seatsLeft, isFull } = getCapacity(savedValue);
  const { isAttendingLocked, isDecliningLocked } = getLockouts({
    event,
    answer: savedValue.viewer_input,
    now: Date.now(),
  });
  // For an attendee `seatsLeft` is Infinity, but `isLimited` is then false and this element isn't
  // used.
  const seats = isFull ? (
    <Translate id="event_capacity_warning" />
  ) : (
    <Translate id="seats_remaining" extraProps={{ smart_count: seatsLeft }} />
  );
  return (
    <>
      {/* An attendee's line is blank rather than gone, or the answers would move when pressed. */}
      {hasLimit && <ValueLine>{isLimited ? seats : BLANK}</ValueLine>}
      {!isFull && (
        <ViewerInputDefaultViewMode
          {...props}
          isRecurring={isRecurring}
          overrideMessage={isOver && <Translate id="event_closed_warning" />}
          lockedBy={[
            isAttendingLocked && <Translate id="event_attendance_lockout_warning" />,
            isDecliningLocked && <Translate id="event_lockout_warning" />,
          ]}
        />
      )}
    </>
  );
}
