/*
 * Edits a repeat rule in a modal: its interval, its unit, the days that go with the unit, and its
 * end. The changes collect in local state, and the caller gets nothing until OK. `confirm` then
 * completes open inputs, clamps the numbers and works out the first day that fits the rule. If
 * that day differs from the event's start, a second modal asks before the event is moved. Number
 * fields may hold unfinished text while someone types, and leaving them brings the rule back into
 * range.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input/Input';
import { Select } from 'app/_components/FormElements/Select/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { dayjs } from 'app/_helpers/dayjs';
import { isEqual } from 'app/_helpers/isEqual';
import { formatDate } from 'app/_helpers/localDate';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { clockAt } from 'app/_helpers/zoneClock';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { styled, T6 } from 'lib/styling';
import { brandEdge } from 'lib/theme/readableOn';
import { useState } from 'react';
import { DATE_FORMAT } from '../timeTexts';
import { changeUnit, clampNumbers, firstDay, toggleWeekDay, withUnitSettings } from './customRule';
import { dayOfYear, daysOfWeek, weekdayName } from './dayNames';
import type { RecurringRule } from './RecurringRule';
import { RepeatEnds } from './RepeatEnds/RepeatEnds';

/**
 * The values are the units of a saved rule; the select shows them in this order.
 */
const units = [
  { value: 'daily', id: 'repeat_days' },
  { value: 'weekly', id: 'repeat_weeks' },
  { value: 'monthly', id: 'repeat_months' },
  { value: 'yearly', id: 'repeat_years' },
] as const;

interface CustomRepeatModalBodyProps {
  recurring: RecurringRule;
  /** As `clockAt` has it in the event's zone. */
  startDatetime: Dayjs;
  /**
   * Needed to tell what "now" is for the event when its first day is worked out.
   */
  timeZone: string;
  /**
   * Called once per accepted rule, before the event is moved and the modal closes.
   */
  onChange: (recurring: RecurringRule) => void;
  /** Moves the event's start and end. */
  onStartDateTimeChange: (seconds: number) => void;
  /**
   * Lets the caller undo what it did before it opened the modal.
   */
  onCancel?: () => void;
  closeModal: () => void;
}

/** Edits a copy of a repeat rule, and hands it back on OK. */
export default function CustomRepeatModalBody({
  recurring,
  startDatetime: start,
  timeZone,
  onChange,
  onStartDateTimeChange,
  onCancel,
  closeModal,
}: CustomRepeatModalBodyProps) {
  // The rule as first shown, with the settings of its unit filled in. It is the base for telling
  // unsaved work: compared with the bare `recurring`, a setting filled in here would already count
  // as a change.
  const [opened] = useState(() => withUnitSettings(recurring, start));
  const [rule, setRule] = useState(opened);
  useUnsavedWork(!isEqual(rule, opened));
  const { openModal } = useModal();
  const { translate } = useTranslation();
  // Builds on the latest rule and not on the rendered one, so that a blur that clamps and a change
  // in the same moment don't overwrite each other.
  const merge = (changes: RecurringRule) => setRule((latest) => ({ ...latest, ...changes }));
  const clamp = () => setRule((latest) => clampNumbers(latest, start));
  // The select hands over an untyped value. Looking it up narrows the type and ignores a value
  // that is no unit.
  const chooseUnit = (chosen: unknown) => {
    const unit = units.find(({ value }) => value === chosen);
    if (unit) setRule(changeUnit(rule, unit.value, start));
  };

  // The edited copy is dropped, as nothing of it has reached the caller.
  const cancel = () => {
    closeModal();
    onCancel?.();
  };
  const finishInputs = useFinishInputs();
  const confirm = () => {
    // An input that can't be completed keeps the modal open and the rule unreported.
    if (!finishInputs()) return;
    // Clamped again, so that the result doesn't depend on a field having lost the focus first.
    const accepted = clampNumbers(rule, start);
    // The current time is read in the event's zone to match `start`, because today's date can
    // differ from one zone to another.
    const first = firstDay(accepted, start, clockAt(dayjs().unix(), timeZone));
    // Zero if the start already fits the rule, positive if the first day is later. For instance,
    // an event on a Tuesday whose rule names just Wednesdays may have to move.
    const seconds = first.diff(start, 'second');
    // Shared by both ways below, so the rule and the move are reported together or not at all.
    const accept = () => {
      onChange(accepted);
      if (seconds) onStartDateTimeChange(seconds);
      closeModal();
    };
    if (!seconds) return accept();
    // Until this is confirmed, neither the rule nor the new start is passed on.
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: (
          <>
            {translate('repeat_moves_event')}
            <NewDate>{formatDate(first, DATE_FORMAT)}</NewDate>
          </>
        ),
        onConfirmed: accept,
      },
    );
  };

  // The interval takes an empty field, since `Number('')` is 0, so that a number can be deleted
  // and retyped; a negative one is ignored. Blur then clamps it. A weekly rule without weekdays
  // can't be confirmed, as it would have no day to fall on.
  return (
    <Body>
      <Row>
        <Labelled>
          <T6>{translate('repeat_every')}</T6>
          <NumberInput
            type="number"
            min={1}
            value={rule.interval ?? ''}
            onChange={({ target }) =>
              Number(target.value) >= 0 && merge({ interval: target.value })
            }
            onBlur={clamp}
          />
        </Labelled>
        <Unit>
          <Select
            options={units.map(({ value, id }) => ({ value, label: translate(id) }))}
            value={rule.repeat ?? ''}
            inputProps={{ 'aria-label': translate('repeat_unit') }}
            onChange={({ target }) => chooseUnit(target.value)}
          />
        </Unit>
        {rule.repeat === 'yearly' && (
          <T6>
            {translate('repeat_on_date', { day: dayOfYear(start.format('MMMM'), start.date()) })}
          </T6>
        )}
        {rule.repeat === 'monthly' && (
          <Labelled>
            <T6>{translate('repeat_on_day')}</T6>
            <NumberInput
              type="number"
              min={1}
              max={start.daysInMonth()}
              value={rule.day}
              onChange={({ target }) => merge({ day: target.value })}
              onBlur={clamp}
            />
          </Labelled>
        )}
      </Row>
      {rule.repeat === 'weekly' && (
        <Days padded label={translate('repeat_on_weekdays')}>
          {daysOfWeek.map((code) => (
            <Day
              key={code}
              type="button"
              aria-pressed={Boolean(rule.weekDays?.includes(code))}
              onClick={() => setRule(toggleWeekDay(rule, code))}
            >
              {weekdayName(code)}
            </Day>
          ))}
        </Days>
      )}
      <Container label={translate('repeat_ends')}>
        <RepeatEnds recurring={rule} startDatetime={start} onChange={merge} />
      </Container>
      <Actions>
        <Action secondary text={<Translate id="cancel" />} onClick={cancel} />
        <Action
          text={<Translate id="ok" />}
          rightIcon={faCheck}
          disabled={rule.repeat === 'weekly' && !rule.weekDays}
          onClick={confirm}
        />
      </Actions>
    </Body>
  );
}

/**
 * 28rem wide where there is room, and 3rem short of the window's width on small screens.
 */
const Body = styled.div`
  width: 28rem;
  max-width: calc(100vw - 3rem);
`;

const NewDate = styled.strong`
  display: block;
  margin-top: 0.5rem;
`;

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
  margin: 0.25rem 0.25rem 0.75rem;
`;

/**
 * A `label` element, so the text beside an input also names it.
 */
const Labelled = styled.label`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

const NumberInput = styled(Input)`
  width: 4rem;
`;

const Unit = styled.div`
  width: 7.5rem;
`;

const Days = styled(Container)`
  display: flex;
  gap: 0.375rem;
  padding: 0.25rem;
  border: 0;
`;

/**
 * The chosen look hangs on `aria-pressed`, so what is seen and what a screen reader says come from
 * the same value.
 */
const Day = styled.button`
  flex: 0 1 2.5rem;
  aspect-ratio: 1;
  padding: 0;
  border: 0;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[200]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: bold 0.75rem / 1 ${({ theme }) => theme.font.family};
  cursor: pointer;

  &[aria-pressed='true'] {
    background: ${({ theme }) => theme.color.primary};
    color: ${({ theme }) => theme.color.primaryText};
    box-shadow: ${brandEdge};
  }
`;
