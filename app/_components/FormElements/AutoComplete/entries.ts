import type { TranslateFunction } from 'app/_translate/translator';
import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

const PLACEHOLDER = 'menu-placeholder';

/** A row of the list: an option, or a status message such as "Searching...". */
export type PickerRow = Omit<SearchEntity, 'type'> & {
  type?: SearchEntity['type'] | typeof PLACEHOLDER;
};

/** Makes an entry from free text that matches no option. */
export const generateUnknownOption = (text: string): SearchEntity => ({
  __typename: 'SearchEntity',
  id: `unknown-${text}`,
  type: SearchEntityType.unknown,
  label: text,
  typeSpecificProps: { id: text },
});

const generateMenuPlaceholder = (id: string, label: string): PickerRow => ({
  id,
  label,
  type: PLACEHOLDER,
});

export const isPlaceholder = ({ type }: PickerRow) => type === PLACEHOLDER;

interface OptionSources {
  filteredOptions: SearchEntity[];
  /** The typed text as an entry. */
  createOption: SearchEntity | null;
  allowCreateOption: boolean;
  loading?: boolean;
  translate: TranslateFunction;
}

/** The rows of the list. It is never empty, as an empty one would not open. */
export function getDynamicOptions(sources: OptionSources): PickerRow[] {
  const { filteredOptions, createOption, allowCreateOption, loading, translate } = sources;
  const rows: PickerRow[] = [...filteredOptions];
  const isKnown = rows.some(({ label }) => label === createOption?.label);
  if (allowCreateOption && createOption && !isKnown) rows.unshift(createOption);
  if (loading) rows.unshift(generateMenuPlaceholder('loader', translate('picker_searching')));
  return rows.length
    ? rows
    : [generateMenuPlaceholder('noOptions', translate('picker_no_options'))];
}
