/*
 * Edits how a repeat rule ends: on a last day or after a number of occurrences. The rule holds the
 * end that is in force, while local state remembers the values of both rows, so switching back and
 * forth loses neither. On each render `endChoiceOf` combines the two into `choice`, which both
 * rows show. An edit goes through `change`, which remembers the full choice and reports just the
 * end that `endOf` makes of it.
 */
import { BareDatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { FieldLabelContext } from 'app/_components/FormElements/FieldLabelContext';
import { Input } from 'app/_components/FormElements/Input/Input';
import { Radio } from 'app/_components/FormElements/Radio';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import type { FieldError } from 'app/_components/FormElements/withWrapper';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { dayjs } from 'app/_helpers/dayjs';
import { PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { styled } from 'lib/styling';
import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RecurringRule } from '../RecurringRule';
import {
  DAY_FORMAT,
  type EndChoice,
  endChoiceOf,
  endOf,
  type RepeatEnd,
  repeatCountMap,
} from './repeatEnd';

interface RepeatEndsProps {
  recurring: RecurringRule;
  startDatetime: Dayjs;
  onChange: (end: RepeatEnd) => void;
}

/** Ends a rule on a day or after some occurrences. A rule without an end gets the one shown. */
export function RepeatEnds({ recurring, startDatetime, onChange }: RepeatEndsProps) {
  // Undefined on the first render, until the choice below is stored.
  const [kept, keep] = useState<EndChoice>();
  const choice = endChoiceOf(recurring, startDatetime, kept);
  // Takes just what differs: `{ count: 5 }` leaves the day and the chosen row as they are.
  const change = (changes: Partial<EndChoice>) => {
    const next = { ...choice, ...changes };
    keep(next);
    onChange(endOf(next));
  };
  // Stores a choice that has changed from outside, such as by a new unit. The texts are compared
  // because two equal choices may be different objects, and setting the state on each render would
  // never come to rest.
  if (JSON.stringify(kept) !== JSON.stringify(choice)) keep(choice);

  // An empty or zero count still counts as an end. So clearing the field doesn't set off the
  // effect below while someone is typing.
  const hasEnd = Boolean(recurring.until) || (recurring.count ?? null) !== null;
  // Reports the choice as it stands, with nothing changed. As an effect event it sees the latest
  // `change` without being a dependency of the effect.
  const reportShownEnd = useEffectEvent(() => change({}));
  // Reporting updates the parent, which must not happen during rendering. It runs again if the
  // rule loses its end later on.
  useEffect(() => {
    if (!hasEnd) reportShownEnd();
  }, [hasEnd]);

  // Kept per row, so that the error shown is that of the chosen row and the other's doesn't get in
  // the way. The updates build on the latest state because both rows may report in the same pass.
  const [problems, setProblems] = useState<
    Partial<Record<EndChoice['endsType'], FieldError | null>>
  >({});
  const row = { choice, change };
  return (
    <Radio
      value={choice.endsType}
      validationError={problems[choice.endsType] ?? null}
      onChange={(_, kind) => change({ endsType: kind === 'count' ? 'count' : 'until' })}
      options={[
        {
          value: 'until',
          label: (
            <RepeatEndsUntil
              {...row}
              start={startDatetime}
              onError={(until) => setProblems((others) => ({ ...others, until }))}
            />
          ),
        },
        {
          value: 'count',
          label: (
            <RepeatEndsOccurrences
              {...row}
              onError={(count) => setProblems((others) => ({ ...others, count }))}
            />
          ),
        },
      ]}
    />
  );
}

interface RowProps {
  /**
   * The same for both rows; each reads its own part and whether it is chosen.
   */
  choice: EndChoice;
  change: (changes: Partial<EndChoice>) => void;
  onError: (error: FieldError | null) => void;
}

function RepeatEndsUntil({ choice, change, onError, start }: RowProps & { start: Dayjs }) {
  // The furthest last day depends on the unit. With a max of 30 and days as the unit, a start on
  // 2099-05-05 would allow days up to 2099-06-04.
  const { max, unit } = repeatCountMap[choice.repeat];
  const { translate } = useTranslation();
  return (
    <EndRow
      isChosen={choice.endsType === 'until'}
      before={translate('repeat_ends_on')}
      width="11rem"
    >
      <BareDatePicker
        aria-label={translate('repeat_last_day')}
        value={dayjs(choice.until).toDate()}
        disableBefore={start.format(DAY_FORMAT)}
        disableAfter={start.add(max, unit).format(DAY_FORMAT)}
        onChange={(day) => change({ until: dayjs(day).format(DAY_FORMAT) })}
        onError={onError}
      />
    </EndRow>
  );
}

function RepeatEndsOccurrences({ choice, change, onError }: RowProps) {
  const { repeat, count, endsType } = choice;
  const { max } = repeatCountMap[repeat];
  const { translate } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const isChosen = endsType === 'count';
  // Whole numbers from 1, leading zeros allowed: "12" and "012" pass, while "0", "-3", "2.5" and
  // an empty text fail.
  const isWhole = /^0*[1-9]\d*$/.test(String(count));
  // An empty field is reported as missing, other text as invalid.
  const reason = count ? translate('number_invalid', { example: 12 }) : translate('value_missing');
  // The row that isn't chosen has no problem, whatever it holds, since its count isn't used.
  const problem = isChosen && !isWhole ? reason : '';
  const { leave } = useInputProblem(problem, input, onError);
  const { enqueueError } = useErrorSnackbar();
  // Runs on blur, so that a number isn't cut down while it is being typed. Too high a count is set
  // to the limit with a message. An empty field counts as 0 here and passes, as its problem is
  // reported separately.
  const enforceLimit = () => {
    leave();
    if (Number(count) <= max) return;
    enqueueError(translate('repeat_count_limit', { repeat, max }));
    change({ count: max });
  };
  return (
    <EndRow isChosen={isChosen} after={translate('repeat_ends_after')} width="5rem">
      <Input
        type="number"
        inputRef={input}
        aria-label={translate('repeat_occurrences')}
        max={max}
        value={count}
        onChange={({ target }) => change({ count: target.value })}
        onBlur={enforceLimit}
      />
    </EndRow>
  );
}

/** Lets the radio button take the click, and the focus, first. */
const FOCUS_DELAY = 100;

interface EndRowProps {
  isChosen: boolean;
  before?: string;
  after?: string;
  width: string;
  /**
   * Should contain an `input` element, which is what gets the focus.
   */
  children: ReactNode;
}

/**
 * A radio option's label. Until it is chosen, its input is inert, so that a click there chooses it, and
 * holds up no save.
 */
function EndRow({ isChosen, before, after, width, children }: EndRowProps) {
  const field = useRef<HTMLDivElement>(null);
  // Read outside the provider below, which passes it on to the chosen row and gives the other one
  // null.
  const inputs = use(PendingInputsContext);
  // The input is looked up when the time is over and not on the click, because it can't take the
  // focus while its field is inert. If the row is gone by then, nothing happens.
  const focusSoon = () =>
    setTimeout(() => field.current?.querySelector('input')?.focus(), FOCUS_DELAY);
  // A chosen row has no click handler, so a click in it doesn't pull the focus back to the first
  // input. The label context is cleared because the inputs bring their own `aria-label`.
  return (
    <Row onClick={isChosen ? undefined : focusSoon}>
      {before}
      <Field ref={field} inert={!isChosen} style={{ width }}>
        <PendingInputsContext value={isChosen ? inputs : null}>
          <FieldLabelContext value={undefined}>{children}</FieldLabelContext>
        </PendingInputsContext>
      </Field>
      {after}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.25rem 0;
`;

/**
 * Dimmed by the same attribute that blocks the input, so the look can't differ from the state.
 */
const Field = styled.div`
  &[inert] {
    opacity: 0.6;
  }
`;
