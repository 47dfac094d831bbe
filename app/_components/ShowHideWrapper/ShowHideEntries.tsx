import { SearchType } from 'app/types';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import { useStoredEntities } from 'app/vantor/hooks/search/query/useStoredEntities';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { ShowHideEntry } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { useState } from 'react';
import { AsyncSearchAutoComplete } from '../FormElements/AutoComplete/AsyncSearchAutoComplete';

interface ShowHideEntriesProps {
  label: string;
  /** The saved list. Must be referentially stable. */
  stored: readonly ShowHideEntry[];
  onChange: (entries: ShowHideEntry[]) => void;
}

const entriesOf = (entities: SearchEntity[]): ShowHideEntry[] =>
  (['user', 'group'] as const).flatMap((type) =>
    recordsOf(type, entities).map(({ id }) => ({ type, id })),
  );

/** Picks the members and groups on one list of a show/hide setting. */
export function ShowHideEntries({ label, stored, onChange }: ShowHideEntriesProps) {
  const named = useStoredEntities(stored);
  const [picked, setPicked] = useState<SearchEntity[]>();
  const pick = (entities: SearchEntity[]) => {
    setPicked(entities);
    onChange(entriesOf(entities));
  };
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.userAndGroup}
      label={label}
      value={picked ?? named}
      onStateChange={pick}
    />
  );
}
