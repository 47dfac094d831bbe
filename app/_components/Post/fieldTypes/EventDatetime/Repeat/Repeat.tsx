/*
 * Offers the ways an event can repeat and shows what belongs to the current one: a preset gets the
 * fields for its end, a custom rule gets a summary with an edit button. The rule itself belongs to
 * the parent and comes back through `recurring`. Choosing an option also sets the post context's
 * `eventEditMode`, which decides whether one event or the whole series is edited. Custom rules are
 * edited in a modal that receives the same event props.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Dayjs } from 'dayjs';
import { styled } from 'lib/styling';
import { usePostContextState } from '../../../PostContext/PostContext';
import { EventEditMode, PostMode } from '../../../PostContext/types';
import { CustomRepeat } from './CustomRepeat';
import { startingRule } from './customRule';
import type { RecurringRule } from './RecurringRule';
import { RepeatEnds } from './RepeatEnds/RepeatEnds';
import { findPreset, repeatOptions } from './repeatOptions';

interface RepeatProps {
  /** As `clockAt` has it in the event's zone. */
  startDatetime: Dayjs;
  /**
   * Not used for the select; the custom modal needs it.
   */
  timeZone: string;
  recurring: RecurringRule | 'none';
  onChange: (recurring: RecurringRule | 'none') => void;
  /** Moves the event's start and end. */
  onStartDateTimeChange: (seconds: number) => void;
}

/** Chooses how an event repeats: by a preset and its end, or by a custom rule. */
export function Repeat({ recurring, ...event }: RepeatProps) {
  const { startDatetime, onChange } = event;
  const { mode, eventEditMode, setEventEditMode, recurringEvent } = usePostContextState();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const title = translate('make_recurring');

  const rule = recurring === 'none' ? null : recurring;
  // A single event of a series can't have a rule of its own, so there is nothing to choose. This
  // return has to stay below the hooks.
  if (rule && mode === PostMode.edit && eventEditMode === EventEditMode.only_one) return null;
  // Without a match the rule counts as custom, whatever way it was made.
  const preset = rule && findPreset(rule, startDatetime);

  // Sets the mode along with the rule. On a single event, "Daily" switches to `all` and "Does not
  // repeat" back to `only_one`; on an existing series the mode stays at `all`.
  const change = (next: RepeatProps['recurring']) => {
    // Removing the rule of an existing series still changes all of it.
    if (next !== 'none') setEventEditMode(EventEditMode.all);
    else if (!recurringEvent.isRecurring) setEventEditMode(EventEditMode.only_one);
    onChange(next);
  };
  // An option's value is 'none', 'custom' or a preset's rule as JSON, which is parsed back into
  // the rule.
  const choose = (value: string) => {
    if (value === 'none') return change('none');
    if (value !== 'custom') return change(JSON.parse(value));
    const first = startingRule(recurring);
    // Applied before the modal opens, so the select already shows the custom choice. Cancelling
    // therefore has to put back `recurring`, which still holds the value from before this choice.
    change(first);
    openModal(
      ModalType.customRepeat,
      { title, permanent: true },
      { ...event, recurring: first, onCancel: () => change(recurring) },
    );
  };

  // The edit button passes no `onCancel`, since opening the modal from there has changed nothing
  // yet. The end fields are keyed by the unit, so another unit starts them afresh and doesn't
  // inherit the end kept for the old one. Their changes are merged into the rule and leave the
  // edit mode alone.
  return (
    <>
      <Select
        padded
        label={translate('repeat')}
        options={repeatOptions(startDatetime, translate)}
        value={rule ? (preset?.value ?? 'custom') : 'none'}
        onChange={({ target }) => choose(String(target.value))}
      />
      {rule && !preset && (
        <Summary>
          <CustomRepeat recurring={rule} startDatetime={startDatetime} />
          <Action
            secondary
            text={translate('edit')}
            onClick={() =>
              openModal(ModalType.customRepeat, { title }, { ...event, recurring: rule })
            }
          />
        </Summary>
      )}
      {rule && preset && (
        <Container padded label={translate('repeat_ends')}>
          <RepeatEnds
            key={rule.repeat}
            recurring={rule}
            startDatetime={startDatetime}
            onChange={(end) => onChange({ ...rule, ...end })}
          />
        </Container>
      )}
    </>
  );
}

/**
 * The text takes the free width and the button keeps its own.
 */
const Summary = styled.div`
  display: grid;
  grid-template-columns: 1fr auto;
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
