import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { rowValue } from 'app/_components/Post/fieldTypes/DatasetSelect/offeredRows';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useMemo } from 'react';
import { idsOf, toUserIds } from './filterValues';
import { activeTextOf, labelOf, type SearchFieldProps } from './SearchFieldProps';
import { usePickedEntities, useRestorePicks } from './usePickedEntities';

const SEPARATOR = ' || ';

export function DatasetSelectField(field: SearchFieldProps) {
  const dataSetId = field.options?.data_set_id ?? 0;
  const filters = useMemo(() => ({ data_set_id_i: dataSetId }), [dataSetId]);
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.dataSet}
      typeSpecificFilters={filters}
      label={labelOf(field)}
      onStateChange={(rows) =>
        field.onChange({ name: field.name, value: rows.map(rowValue).join(SEPARATOR) })
      }
    />
  );
}

export function MentionField(field: SearchFieldProps) {
  const [members, setMembers] = usePickedEntities(field.name, field);
  const change = (picked: SearchEntity[]) => {
    field.onChange({ name: field.name, value: idsOf(picked).join(SEPARATOR) });
    setMembers(picked);
  };
  useRestorePicks('user', members.length ? '' : toUserIds(activeTextOf(field)), change);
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
