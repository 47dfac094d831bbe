import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Radio } from 'app/_components/FormElements/Radio';
import { Select } from 'app/_components/FormElements/Select';
import { decodePercent } from 'app/_helpers/searchEncoding';
import { useValueText, useWordedOptions } from 'app/_translate/useValueText';
import { useState } from 'react';
import { FieldGroup } from './FieldGroup';
import { choicesOf } from './filterValues';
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
  const choices = choicesOf(field.values);
  const [selection, setSelection] = useState(() =>
    choices.filter((choice) => activeTextOf(field).split('||').includes(choice)),
  );
  const textOfValue = useValueText();
  const toggle = (choice: string, checked: boolean) => {
    const next = checked ? [...selection, choice] : selection.filter((one) => one !== choice);
    setSelection(next);
    field.onChange({ name: field.name, value: next.join('||') });
  };
  const isGroup = choices.length > 1;
  const boxes = choices.map((choice) => (
    <Checkbox
      key={choice}
      inlineLabel
      label={isGroup ? textOfValue(decodePercent(choice)) : decodePercent(labelOf(field))}
      checked={selection.includes(choice)}
      onChange={({ target }) => toggle(choice, target.checked)}
    />
  ));
  return isGroup ? <FieldGroup label={labelOf(field)}>{boxes}</FieldGroup> : boxes;
}

export function DropdownField(field: SearchFieldProps) {
  const choices = choicesOf(field.values);
  const [chosen, setChosen] = useState(activeTextOf(field));
  const options = choices.map((choice) => ({ label: decodePercent(choice), value: choice }));
  return (
    <Select
      label={labelOf(field)}
      options={useWordedOptions(options)}
      value={choices.includes(chosen) ? chosen : ''}
      onChange={({ target }) => {
        const value = String(target.value);
        setChosen(value);
        field.onChange({ name: field.name, value });
      }}
    />
  );
}

export const RadioField = (field: SearchFieldProps) => (
  <Radio
    label={labelOf(field)}
    options={useWordedOptions(
      choicesOf(field.values).map((value) => ({
        value,
        label: decodePercent(value).replace('\\', ''),
      })),
    )}
    defaultValue={activeTextOf(field)}
    onChange={(_, value) => field.onChange({ name: field.name, value })}
  />
);
