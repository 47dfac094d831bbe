import { Input } from 'app/_components/FormElements/Input';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useState } from 'react';
import { activeTextOf, labelOf, type SearchFieldProps, TYPING_DELAY } from './SearchFieldProps';

interface FilterInputProps {
  label: string;
  defaultValue: string;
  onChange: (text: string) => void;
}

/** A text box with a debounced `onChange`. Blur flushes it, so a search started at once has the text. */
export function FilterInput({ label, defaultValue, onChange }: FilterInputProps) {
  const [text, setText] = useState(defaultValue);
  const report = useDebounce(onChange, TYPING_DELAY);
  return (
    <Input
      label={label}
      value={text}
      onChange={({ target }) => {
        setText(target.value);
        report(target.value);
      }}
      onBlur={() => report.flush()}
    />
  );
}

export const StringField = (field: SearchFieldProps) => (
  <FilterInput
    label={labelOf(field)}
    defaultValue={activeTextOf(field)}
    onChange={(value) => field.onChange({ name: field.name, value })}
  />
);
