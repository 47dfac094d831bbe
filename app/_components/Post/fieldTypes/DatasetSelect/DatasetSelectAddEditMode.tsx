import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { NO_LIMIT } from 'app/_components/FormElements/AutoComplete/changedValue';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useCallback, useMemo } from 'react';
import type { EditorProps } from '../FieldProps';
import { dataSetRows } from '../valueRules';
import { offeredRows, rowValue } from './offeredRows';

/** Reads a list of rows, but reports their values as a comma-separated string. */
export default function DatasetSelectAddEditMode({
  label,
  savedValue,
  picks,
  options,
  required,
  onChange,
}: EditorProps) {
  const dataSetId = options?.data_set_id;
  const filters = useMemo(() => ({ data_set_id_i: dataSetId }), [dataSetId]);
  const order = useCallback((rows: SearchEntity[]) => offeredRows(rows, options), [options]);
  return (
    <AsyncSearchAutoComplete
      padded
      multiple
      type={SearchType.dataSet}
      typeSpecificFilters={filters}
      orderFunction={order}
      label={label.input}
      required={required}
      limitSelectOption={Number(options?.limit) || NO_LIMIT}
      defaultValue={picks ?? dataSetRows.entriesOf(savedValue)}
      onStateChange={(rows) => onChange(rows.map(rowValue).join(','), rows)}
    />
  );
}
