import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { readNumber, shownNumber } from 'app/_helpers/typedNumber';
import { useTranslate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { FieldGroup, SideBySide } from './FieldGroup';
import { dayOf, formatDay, type Range, readRange, writeRange } from './filterValues';
import { activeTextOf, labelOf, type SearchFieldProps } from './SearchFieldProps';
import { FilterInput } from './StringField';

function useRange(field: SearchFieldProps) {
  const [range, setRange] = useState(() => readRange(activeTextOf(field)));
  const change = (bound: Partial<Range>) => {
    const next = { ...range, ...bound };
    setRange(next);
    field.onChange({ name: field.name, value: writeRange(next) });
  };
  return [range, change] as const;
}

export function DateRangeField(field: SearchFieldProps) {
  const [{ from, to }, change] = useRange(field);
  return (
    <FieldGroup label={labelOf(field)}>
      <SideBySide>
        <DatePicker
          aria-label={useTranslate({ id: 'start_date' })}
          value={dayOf(from)}
          onChange={(date) => change({ from: formatDay(date) })}
          onClear={() => change({ from: '' })}
        />
        <Between>{useTranslate({ id: 'to' })}</Between>
        <DatePicker
          aria-label={useTranslate({ id: 'end_date' })}
          value={dayOf(to)}
          onChange={(date) => change({ to: formatDay(date) })}
          onClear={() => change({ to: '' })}
        />
      </SideBySide>
    </FieldGroup>
  );
}

export function InputRangeField(field: SearchFieldProps) {
  const [range, change] = useRange(field);
  return (
    <FieldGroup label={labelOf(field)}>
      <SideBySide>
        <FilterInput
          label={useTranslate({ id: 'search_range_min' })}
          defaultValue={shownNumber(range.from)}
          onChange={(from) => change({ from: readNumber(from) ?? from })}
        />
        <FilterInput
          label={useTranslate({ id: 'search_range_max' })}
          defaultValue={shownNumber(range.to)}
          onChange={(to) => change({ to: readNumber(to) ?? to })}
        />
      </SideBySide>
    </FieldGroup>
  );
}

const Between = styled(T6)`
  flex: none;
`;
