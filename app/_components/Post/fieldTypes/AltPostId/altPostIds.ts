import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchAltPostIdEntity } from 'app/vantor/hooks/search/searchEntities';

/** Picker entries for a comma-separated list of ids. */
export const altPostIdEntries = (ids: unknown) =>
  String(ids ?? '')
    .split(',')
    .filter(Boolean)
    .map((altPostId) => getSearchAltPostIdEntity({ altPostId }));

function idOf({ type, label, typeSpecificProps }: SearchEntity) {
  if (type === SearchEntityType.altPostId) return typeSpecificProps?.altPostId;
  return type === SearchEntityType.unknown ? label : '';
}

/** The picked and the newly typed ids, comma-separated. */
export const joinAltPostIds = (entries: SearchEntity[]) => entries.map(idOf).join(',');
