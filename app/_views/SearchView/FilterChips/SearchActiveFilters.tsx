import { fieldChoices, findChoice } from 'app/_helpers/fieldChoices';
import { useTranslate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import { Skeleton } from 'lib/components/Skeleton';
import { useRef } from 'react';
import { FORM_KEY } from '../SearchContext/searchString';
import { useSearchViewContextState } from '../SearchViewContext/SearchViewContext';
import { ALL_FORMS } from '../SearchViewContext/searchForms';
import {
  type PickSource,
  usePickedEntities,
  useRestorePicks,
} from '../searchFields/usePickedEntities';
import { ChipRow } from './chipStyles';
import { FieldChip, type FieldChipProps } from './FieldChip';
import { KeywordBase } from './KeywordBase';

function KeywordChip({ keyword }: { keyword: string }) {
  const { onFocusKeywordInput } = useSearchViewContextState();
  return <KeywordBase keyword={keyword} onClick={onFocusKeywordInput} />;
}

/** Stands for a filter of which only the name and the ids in the URL are known. */
const LoadingChip = () => <Skeleton width="9rem" height="1.75rem" />;

/** What the current search filters by, as removable chips. */
export function SearchActiveFilters() {
  const { activeFields, formId, formOptions, fields, fieldLabels, areFieldsLoading, ...search } =
    useSearchViewContextState();
  const { onRemoveField, keyword } = search;
  const textOfValue = useValueText();
  const row = useRef<HTMLDivElement>(null);
  const type = useTranslate({ id: 'type' });
  const rowLabel = useTranslate({ id: 'search_active_filters' });
  const formName = formOptions.find(({ value }) => value === formId)?.label;

  /** Choices are worded like the filters that offer them; typed text stays as it is. */
  const textOf = (name: string, value: unknown) => {
    const text = String(value);
    const field = fields.find((one) => one.name === name);
    const choices = fieldChoices(field?.values);
    if (text !== 'true' && !choices.length) return text;
    return text
      .split('||')
      .map((one) => textOfValue(findChoice(choices, one)?.label ?? one))
      .join('||');
  };

  const sourceOf = (name: string): PickSource | undefined => {
    const field = fields.find((one) => one.name === name);
    if (name === 'adv_loops') return { type: 'room' };
    if (name === 'adv_members' || field?.searchType === 'mention') return { type: 'user' };
    if (field?.searchType !== 'dataset_select') return undefined;
    return { type: 'dataSet', dataSetId: field.options?.data_set_id };
  };

  const remove = (name: string) => {
    // The focused button is about to unmount.
    row.current?.focus();
    onRemoveField(name);
  };
  return (
    <ChipRow ref={row} role="group" aria-label={rowLabel} tabIndex={-1}>
      {keyword && <KeywordChip keyword={keyword} />}
      {!formName && areFieldsLoading && <LoadingChip />}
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
          if (areFieldsLoading && !fieldLabels.has(name)) return <LoadingChip key={name} />;
          const source = sourceOf(name);
          const chip = { name, label: fieldLabels.get(name) || name, onClick: remove };
          return source ? (
            <PicksChip key={name} {...chip} source={source} value={String(value)} />
          ) : (
            <FieldChip key={name} {...chip} value={textOf(name, value)} />
          );
        })}
    </ChipRow>
  );
}

interface PicksChipProps extends Omit<FieldChipProps, 'value'> {
  source: PickSource;
  /** The ids of the members or rooms, or the values of the rows. */
  value: string;
}

/** A filter by members, rooms or rows of a data set, with their names. */
function PicksChip({ source, value, ...chip }: PicksChipProps) {
  const [picked, setPicked] = usePickedEntities(chip.name, useSearchViewContextState());
  const isLoading = useRestorePicks(source, picked.length ? '' : value, setPicked);
  if (isLoading) return <LoadingChip />;
  const names = picked.map(({ label }) => label).join(', ');
  return <FieldChip {...chip} value={names || value} />;
}
