import { faCalendarDay } from '@fortawesome/free-solid-svg-icons';
import { DateTimePicker } from 'app/_components/FormElements/DateTime/DateTimePicker';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { dayjs } from 'app/_helpers/dayjs';
import { focusFirstField } from 'app/_helpers/focusFirstField';
import { formatDate } from 'app/_helpers/localDate';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button, ErrorBanner } from 'lib/ui';
import { type SyntheticEvent, useState } from 'react';
import { presetTimes } from './presetTimes';
import { zoneName } from './zoneName';

const displayFormat = 'MMM D, h:mm A';
/** The time is sent as a GraphQL Int, whose 32 bits run out in January 2038. */
const LAST_DAY = '2037-12-31';

interface SchedulePostProps {
  /** Takes Unix seconds. */
  updatePostSchedule: (seconds: number) => unknown;
  scheduledTime?: number | null;
  postId?: number;
  closeModal: () => void;
}

/** Asks when a draft should be published. */
export default function SchedulePostModalBody({
  updatePostSchedule,
  closeModal,
}: SchedulePostProps) {
  const { savingDraft } = usePostContextState();
  const [openedAt] = useState(() => dayjs());
  const [isCustom, setIsCustom] = useState(false);
  const [isPast, setIsPast] = useState(false);

  const schedule = (seconds: number) => {
    // The server would publish the post at once.
    if (seconds <= dayjs().unix()) return setIsPast(true);
    updatePostSchedule(seconds);
    closeModal();
  };

  return (
    <>
      <Notes>
        <T6>{zoneName(openedAt)}</T6>
        <T6 role="status">{savingDraft && <Translate id="saving_draft" />}</T6>
      </Notes>
      {presetTimes(openedAt).map(({ labelId, time }) => (
        <Button
          key={labelId}
          tertiary
          withBorder
          padded
          disabled={savingDraft}
          onClick={() => schedule(time.unix())}
        >
          <span>
            <Translate id={labelId} />
          </span>{' '}
          <When>{formatDate(time, displayFormat)}</When>
        </Button>
      ))}
      <HorizontalLine />
      {isCustom ? (
        <CustomTime onChange={() => setIsPast(false)} onSchedule={schedule} />
      ) : (
        <Button
          tertiary
          withBorder
          rightIcon={faCalendarDay}
          text={<Translate id="set_custom_time" />}
          disabled={savingDraft}
          onClick={() => setIsCustom(true)}
        />
      )}
      {isPast && (
        <Refusal>
          <Translate id="schedule_in_the_past" />
        </Refusal>
      )}
    </>
  );
}

interface CustomTimeProps {
  onChange: () => void;
  onSchedule: (seconds: number) => void;
}

function CustomTime({ onChange, onSchedule }: CustomTimeProps) {
  const [seconds, setSeconds] = useState<number>();
  useUnsavedWork(seconds !== undefined);
  const change = (chosen: number) => {
    setSeconds(chosen);
    onChange();
  };
  const submit = (event: SyntheticEvent) => {
    event.preventDefault();
    if (seconds !== undefined) onSchedule(seconds);
  };
  return (
    // It replaces the button that had the focus.
    <form ref={focusFirstField} onSubmit={submit}>
      <DateTimePicker
        showTime
        label={<Translate id="set_custom_time" />}
        disableBefore={dayjs()}
        disableAfter={LAST_DAY}
        onChange={change}
      />
      {seconds !== undefined && (
        <Actions>
          <Action text={<Translate id="schedule" />} />
        </Actions>
      )}
    </form>
  );
}

const Notes = styled.div`
  display: flex;
  justify-content: space-between;
  margin-bottom: 0.75rem;
  color: ${neutral(500)};
`;

const When = styled.span`
  font-weight: 600;
`;

const Refusal = styled(ErrorBanner)`
  margin: 0.75rem 0 0;
  max-width: none;
`;
