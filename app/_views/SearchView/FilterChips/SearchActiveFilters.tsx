import { useTranslate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import { useRef } from 'react';
import { FORM_KEY } from '../SearchContext/searchString';
import { useSearchViewContextState } from '../SearchViewContext/SearchViewContext';
import { ALL_FORMS } from '../SearchViewContext/searchForms';
import { choicesOf, toUserIds } from '../searchFields/filterValues';
import { usePickedEntities, useRestorePicks } from '../searchFields/usePickedEntities';
import { ChipRow } from './chipStyles';
import { FieldChip, type FieldChipProps } from './FieldChip';
import { KeywordBase } from './KeywordBase';

function KeywordChip({ keyword }: { keyword: string }) {
  const { onFocusKeywordInput } = useSearchViewContextState();
  return <KeywordBase keyword={keyword} onClick={onFocusKeywordInput} />;
}

/** What the current search filters by, as removable chips. */
export function SearchActiveFilters() {
  const { activeFields, formId, formOptions, fields, fieldLabels, onRemoveField, keyword } =
    useSearchViewContextState();
  const textOfValue = useValueText();
  const row = useRef<HTMLDivElement>(null);
  const type = useTranslate({ id: 'type' });
  const rowLabel = useTranslate({ id: 'search_active_filters' });
  const formName = formOptions.find(({ value }) => value === formId)?.label;

  /** Choices are worded like the filters that offer them; typed text stays as it is. */
  const textOf = (name: string, value: unknown) => {
    const text = String(value);
    const field = fields.find((one) => one.name === name);
    const isChoice = text === 'true' || choicesOf(field?.values).length > 0;
    return isChoice ? text.split('||').map(textOfValue).join('||') : text;
  };

  const pickTypeOf = (name: string) => {
    if (name === 'adv_loops') return 'room';
    const isMention = fields.some((field) => field.name === name && field.searchType === 'mention');
    return name === 'adv_members' || isMention ? 'user' : undefined;
  };

  const remove = (name: string) => {
    // The focused button is about to unmount.
    row.current?.focus();
    onRemoveField(name);
  };
  return (
    <ChipRow ref={row} role="group" aria-label={rowLabel} tabIndex={-1}>
      {keyword && <KeywordChip keyword={keyword} />}
      {formName && (
        <FieldChip
          secondary
          name={FORM_KEY}
          label={type}
          value={formName}
          hideRemove={formId === ALL_FORMS}
          onClick={remove}
        />
      )}
      {[...activeFields]
        .filter(([, value]) => value)
        .map(([name, value]) => {
          const pickType = pickTypeOf(name);
          const chip = { name, label: fieldLabels.get(name) || name, onClick: remove };
          return pickType ? (
            <PicksChip key={name} {...chip} type={pickType} value={String(value)} />
          ) : (
            <FieldChip key={name} {...chip} value={textOf(name, value)} />
          );
        })}
    </ChipRow>
  );
}

interface PicksChipProps extends Omit<FieldChipProps, 'value'> {
  type: 'user' | 'room';
  /** The ids of the members or rooms. */
  value: string;
}

/** A filter by members or rooms, with their names. */
function PicksChip({ type, value, ...chip }: PicksChipProps) {
  const [picked, setPicked] = usePickedEntities(chip.name, useSearchViewContextState());
  useRestorePicks(type, picked.length ? '' : toUserIds(value), setPicked);
  const names = picked.map(({ label }) => label).join(', ');
  return <FieldChip {...chip} value={names || value} />;
}
