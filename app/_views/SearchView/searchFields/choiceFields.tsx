import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Radio } from 'app/_components/FormElements/Radio';
import { Select } from 'app/_components/FormElements/Select';
import { fieldChoices, findChoice } from 'app/_helpers/fieldChoices';
import { decodePercent } from 'app/_helpers/searchEncoding';
import { useValueText, useWordedOptions } from 'app/_translate/useValueText';
import { useState } from 'react';
import { FieldGroup } from './FieldGroup';
import { activeTextOf, labelOf, type SearchFieldProps } from './SearchFieldProps';

export function BooleanField(field: SearchFieldProps) {
  const [checked, setChecked] = useState(Boolean(activeTextOf(field)));
  return (
    <Checkbox
      inlineLabel
      label={labelOf(field)}
      checked={checked}
      onChange={({ target }) => {
        setChecked(target.checked);
        field.onChange({ name: field.name, value: target.checked });
      }}
    />
  );
}

export function CheckboxField(field: SearchFieldProps) {
  const choices = fieldChoices(field.values);
  const [selection, setSelection] = useState(() => {
    const active = activeTextOf(field)
      .split('||')
      .map((text) => findChoice(choices, text));
    return choices.filter((choice) => active.includes(choice)).map(({ value }) => value);
  });
  const textOfValue = useValueText();
  const toggle = (choice: string, checked: boolean) => {
    const next = checked ? [...selection, choice] : selection.filter((one) => one !== choice);
    setSelection(next);
    field.onChange({ name: field.name, value: next.join('||') });
  };
  const isGroup = choices.length > 1;
  const boxes = choices.map(({ value, label }) => (
    <Checkbox
      key={value}
      inlineLabel
      label={isGroup ? textOfValue(label) : decodePercent(labelOf(field))}
      checked={selection.includes(value)}
      onChange={({ target }) => toggle(value, target.checked)}
    />
  ));
  return isGroup ? <FieldGroup label={labelOf(field)}>{boxes}</FieldGroup> : boxes;
}

export function DropdownField(field: SearchFieldProps) {
  const choices = fieldChoices(field.values);
  const [chosen, setChosen] = useState(activeTextOf(field));
  return (
    <Select
      label={labelOf(field)}
      options={useWordedOptions(choices)}
      value={findChoice(choices, chosen)?.value ?? ''}
      onChange={({ target }) => {
        const value = String(target.value);
        setChosen(value);
        field.onChange({ name: field.name, value });
      }}
    />
  );
}

export function RadioField(field: SearchFieldProps) {
  const choices = fieldChoices(field.values);
  return (
    <Radio
      label={labelOf(field)}
      options={useWordedOptions(choices)}
      defaultValue={findChoice(choices, activeTextOf(field))?.value ?? ''}
      onChange={(_, value) => field.onChange({ name: field.name, value })}
    />
  );
}
