import type { ProfileFieldOption } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';

export interface ProfileFilter {
  /** The dialog's rows, in order. */
  selectedFields: ProfileFieldOption[];
  /** Search texts by field name. A row has no entry until something is typed into it. */
  searchValues: Record<string, string>;
}

export const NO_PROFILE_FILTER: ProfileFilter = { selectedFields: [], searchValues: {} };

export const hasField = ({ selectedFields }: ProfileFilter, name: string) =>
  selectedFields.some(({ value }) => value === name);

export const addField = (filter: ProfileFilter, field: ProfileFieldOption): ProfileFilter => ({
  ...filter,
  selectedFields: [...filter.selectedFields, field],
});

export function removeField(filter: ProfileFilter, name: string): ProfileFilter {
  const { [name]: _, ...searchValues } = filter.searchValues;
  const selectedFields = filter.selectedFields.filter(({ value }) => value !== name);
  return { selectedFields, searchValues };
}

/** Texts are debounced, so one may arrive after its row was removed. It is then dropped. */
export const setSearchValue = (filter: ProfileFilter, name: string, text: string): ProfileFilter =>
  hasField(filter, name)
    ? { ...filter, searchValues: { ...filter.searchValues, [name]: text } }
    : filter;
