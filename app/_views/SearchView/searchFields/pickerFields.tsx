import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { rowValue } from 'app/_components/Post/fieldTypes/DatasetSelect/offeredRows';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useMemo } from 'react';
import { idsOf, joinValues } from './filterValues';
import { activeTextOf, labelOf, type SearchFieldProps } from './SearchFieldProps';
import { usePickedEntities, useRestorePicks } from './usePickedEntities';

export function DatasetSelectField(field: SearchFieldProps) {
  const dataSetId = field.options?.data_set_id ?? 0;
  const filters = useMemo(() => ({ data_set_id_i: dataSetId }), [dataSetId]);
  const [rows, setRows] = usePickedEntities(field.name, field);
  const source = { type: 'dataSet', dataSetId } as const;
  useRestorePicks(source, rows.length ? '' : activeTextOf(field), setRows);
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.dataSet}
      typeSpecificFilters={filters}
      label={labelOf(field)}
      value={rows}
      onStateChange={(picked) => {
        field.onChange({ name: field.name, value: joinValues(picked.map(rowValue)) });
        setRows(picked);
      }}
    />
  );
}

export function MentionField(field: SearchFieldProps) {
  const [members, setMembers] = usePickedEntities(field.name, field);
  const change = (picked: SearchEntity[]) => {
    field.onChange({ name: field.name, value: joinValues(idsOf(picked)) });
    setMembers(picked);
  };
  useRestorePicks({ type: 'user' }, members.length ? '' : activeTextOf(field), change);
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.user}
      label={labelOf(field)}
      value={members}
      onStateChange={change}
    />
  );
}
