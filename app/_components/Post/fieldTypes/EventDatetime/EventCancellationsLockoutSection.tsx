import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { DateTimePicker } from 'app/_components/FormElements/DateTime/DateTimePicker';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Translate } from 'app/_translate';
import type { Dayjs } from 'dayjs';
import { styled } from 'lib/styling';
import { Fragment } from 'react';
import type { Lockouts } from './eventValue';
import { getLockoutDatetime } from './getLockoutDatetime';

const CUT_OFFS = [
  {
    flag: 'lockout',
    time: 'lockout_datetime',
    question: 'prevent_cancellations_after_specified_time',
    label: 'cancellation_lockout_date',
  },
  {
    flag: 'attendanceLockout',
    time: 'attendanceLockout_datetime',
    question: 'rsvp_no_longer_accepted_after_specified_time',
    label: 'attendence_lockout_date',
  },
] as const;

interface LockoutSectionProps {
  lockouts: Lockouts;
  timezone: string;
  eventStartDate: Dayjs;
  onChange: (changes: Partial<Lockouts>) => void;
}

/** The times after which readers can no longer cancel, or answer at all. */
export function EventCancellationsLockoutSection({
  lockouts,
  timezone,
  eventStartDate,
  onChange,
}: LockoutSectionProps) {
  const startUnixTimestamp = eventStartDate.unix();
  const shown = (stored: number | null) =>
    getLockoutDatetime({ startUnixTimestamp, unixDiffOrTimestamp: stored ?? undefined });
  return (
    <Box padded marginTop label={<Translate id="attendance_and_cancellation_settings" />}>
      {CUT_OFFS.map(({ flag, time, question, label }, index) => (
        <Fragment key={flag}>
          {index > 0 && <Divider />}
          <Checkbox
            noBorder
            inlineLabel
            label={<Translate id={question} />}
            padded={Boolean(lockouts[flag])}
            checked={Boolean(lockouts[flag])}
            onChange={({ target }) => onChange({ [flag]: target.checked })}
          />
          {lockouts[flag] && (
            <DateTimePicker
              showTime
              label={
                <>
                  <Translate id={label} /> ({timezone})
                </>
              }
              timeZone={timezone}
              defaultValue={shown(lockouts[time])}
              disableAfter={eventStartDate.toDate()}
              // Stored as seconds before the start, so that it moves with the event.
              onChange={(picked) => onChange({ [time]: startUnixTimestamp - picked })}
            />
          )}
        </Fragment>
      ))}
    </Box>
  );
}

const Box = styled(Container)`
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const Divider = styled(HorizontalLine)`
  margin: 0.5rem 0;
  border-color: ${({ theme }) => theme.color.neutral[200]};
`;
