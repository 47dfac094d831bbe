import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { useSearchViewContextState } from '../SearchViewContext/SearchViewContext';
import { searchFormTypeMap } from '../searchFields/searchFormTypeMap';
import { AdditionalFilterOptions } from './AdditionalFilterOptions';
import { Stack } from './Stack';

function SearchFields() {
  const { fields, areFieldsLoading, onFieldChange, activeFields, extraFieldProps } =
    useSearchViewContextState();
  if (areFieldsLoading) return <Spinner size={40} isRelative />;
  return fields.map((field) => {
    const Widget = searchFormTypeMap[field.searchType ?? ''];
    return (
      Widget && (
        <Widget
          key={field.name}
          {...field}
          {...{ activeFields, extraFieldProps }}
          onChange={onFieldChange}
        />
      )
    );
  });
}

/** The choice of form, a widget for each of its searchable fields, and the additional options. */
export function FiltersView() {
  const { formOptions, refreshForms, formId, onFormChange } = useSearchViewContextState();
  return (
    <Stack>
      <Select
        label={<Translate id="filter_options" />}
        options={formOptions}
        onOpen={refreshForms}
        // The URL may name a form that isn't offered, or hasn't loaded yet.
        value={formOptions.some(({ value }) => value === formId) ? formId : ''}
        onChange={({ target }) => onFormChange(Number(target.value))}
      />
      {/* Widgets keep their own state, and two forms may have fields of the same name. */}
      <SearchFields key={formId} />
      <AdditionalFilterOptions />
    </Stack>
  );
}
