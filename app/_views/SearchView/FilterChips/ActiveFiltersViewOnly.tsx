import { useTranslate } from 'app/_translate';
import { FORM_KEY } from '../SearchContext/searchString';
import { ChipRow } from './chipStyles';
import { FieldChip } from './FieldChip';
import { KeywordBase } from './KeywordBase';

/** A saved search's filters, read-only. Any further props are values by their label. */
export function ActiveFiltersViewOnly({
  selectedForm,
  keyword,
  ...filters
}: Readonly<Record<string, unknown>>) {
  const type = useTranslate({ id: 'type' });
  return (
    <ChipRow>
      {Boolean(keyword) && <KeywordBase keyword={String(keyword)} />}
      {Boolean(selectedForm) && (
        <FieldChip secondary hideRemove name={FORM_KEY} label={type} value={selectedForm} />
      )}
      {Object.entries(filters)
        .filter(([label, value]) => value && label !== 'Sort by')
        .map(([label, value]) => (
          <FieldChip hideRemove key={label} name={label} label={label} value={value} />
        ))}
    </ChipRow>
  );
}
