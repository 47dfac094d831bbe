/*
 * Connects a stored list of user and group references to a search field that works with full
 * entities. Stored entries are resolved for display, and a new choice is reduced to type and id
 * before it goes to the parent.
 */
import { SearchType } from 'app/types';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import { useStoredEntities } from 'app/vantor/hooks/search/query/useStoredEntities';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { ShowHideEntry } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { useState } from 'react';
import { AsyncSearchAutoComplete } from '../FormElements/AutoComplete/AsyncSearchAutoComplete';

interface ShowHideEntriesProps {
  label: string;
  /** Must be referentially stable. */
  value: readonly ShowHideEntry[];
  onChange: (entries: ShowHideEntry[]) => void;
}

/**
 * Entries come out with users first, then groups, whatever order they were picked in.
 */
const entriesOf = (entities: SearchEntity[]): ShowHideEntry[] =>
  (['user', 'group'] as const).flatMap((type) =>
    recordsOf(type, entities).map(({ id }) => ({ type, id })),
  );

/** Picks the members and groups on one list of a show/hide setting. */
export function ShowHideEntries({ label, value, onChange }: ShowHideEntriesProps) {
  const entities = useStoredEntities(value);
  // Their names are known before they are loaded.
  const [picked, setPicked] = useState<SearchEntity[]>([]);
  const pick = (chosen: SearchEntity[]) => {
    // Kept so that the map below can show the entity just picked in place of the stored one with
    // the same id.
    setPicked(chosen);
    onChange(entriesOf(chosen));
  };
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.userAndGroup}
      label={label}
      value={entities.map((entity) => picked.find(({ id }) => id === entity.id) ?? entity)}
      onStateChange={pick}
    />
  );
}
