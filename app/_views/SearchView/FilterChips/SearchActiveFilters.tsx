import { useTranslate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import { useRef } from 'react';
import { FORM_KEY } from '../SearchContext/searchString';
import { useSearchViewContextState } from '../SearchViewContext/SearchViewContext';
import { ALL_FORMS } from '../SearchViewContext/searchForms';
import { choicesOf } from '../searchFields/filterValues';
import { ChipRow } from './chipStyles';
import { FieldChip } from './FieldChip';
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
        .map(([name, value]) => (
          <FieldChip
            key={name}
            name={name}
            label={fieldLabels.get(name) || name}
            value={textOf(name, value)}
            onClick={remove}
          />
        ))}
    </ChipRow>
  );
}
