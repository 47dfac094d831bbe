/*
 * Lets a member edit a list of reminders as rows, each with a select and, for a custom reminder, a
 * field for hours. The rows live in this component's state, because they hold more than the model
 * can, such as errors and hours that are still empty. An edit runs through a helper from
 * `reminderRows`, which returns a new array; `change` stores it and reports the minutes made from
 * it. Adding a row changes the state alone, so the parent hears of that row with the next edit.
 */
import { faPlus, faTimes } from '@fortawesome/free-solid-svg-icons';
import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import { FieldLabelContext } from 'app/_components/FormElements/FieldLabelContext';
import { Input } from 'app/_components/FormElements/Input/Input';
import { Label } from 'app/_components/FormElements/Label';
import { Select } from 'app/_components/FormElements/Select/Select';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useId, useState } from 'react';
import {
  chooseOption,
  DEFAULT_VALUE,
  getNewModel,
  getNewState,
  type ReminderEntry,
  type ReminderModel,
  reminderOptions,
  settleHours,
  typeHours,
} from './reminderRows';

interface RemindersProps {
  /** Read once, on mount. */
  defaultModel?: ReminderModel;
  /**
   * Gets the whole list after an edit, including rows that show an error and rows without a
   * choice.
   */
  onModelChange: (model: ReminderModel) => void;
}

/** The alerts before an event, one row each. */
export function Reminders({ defaultModel, onModelChange }: RemindersProps) {
  // Without a model there is one row to start with; an empty model gives no rows.
  const [rows, setRows] = useState(() => getNewState({ model: defaultModel }));
  // Names all the selects through the one label above them. That label goes away with the last
  // row, when no select refers to it.
  const labelId = useId();
  const { translate } = useTranslation();
  const options = reminderOptions(translate);
  // Derives the model from the array passed in, because `rows` still holds the old one until the
  // next render.
  const change = (reminders: ReminderEntry[]) => {
    setRows(reminders);
    onModelChange(getNewModel({ reminders }));
  };

  // Typed hours are settled on blur and not on each key. Otherwise the "2" of "24" would at once
  // become the option of 120 minutes, and the input would vanish before the "4".
  return (
    <Section>
      {rows.length > 0 && <Label id={labelId}>{translate('reminder_alerts')}</Label>}
      {rows.map(({ type, value, error }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows have no identity and no state of their own
        <div key={index}>
          <Row>
            <FieldLabelContext value={labelId}>
              <Select
                options={options}
                value={type === 'custom' ? type : (value ?? '')}
                onChange={({ target }) => change(chooseOption(rows, index, target.value))}
              />
            </FieldLabelContext>
            {type === 'custom' && (
              <Hours
                type="number"
                min={1}
                aria-label={translate('reminder_hours')}
                value={value ?? ''}
                onChange={({ target }) => change(typeHours(rows, index, target.value))}
                onBlur={() => change(settleHours(rows, index))}
              />
            )}
            <Icon
              icon={faTimes}
              title={translate('remove_reminder')}
              onClick={() => change(rows.filter((_, at) => at !== index))}
            />
          </Row>
          {error && <ErrorLine>{translate(error.id, { minutes: error.minutes })}</ErrorLine>}
        </div>
      ))}
      <AddButton
        secondary
        text={translate('reminder_add')}
        rightIcon={faPlus}
        onClick={() => setRows([...rows, DEFAULT_VALUE])}
      />
    </Section>
  );
}

const Section = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.375rem;
  margin-bottom: 0.75rem;
`;

const Row = styled.div`
  display: flex;
  gap: 0.5rem;
`;

const Hours = styled(Input)`
  flex: 0 0 5rem;
`;

const AddButton = styled(Button)`
  width: fit-content;
  padding-left: 1rem;
`;
