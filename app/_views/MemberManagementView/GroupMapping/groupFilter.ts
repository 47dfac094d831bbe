import { GroupTypeFilter } from 'app/vantor/hooks/groups/query/useGroups';

export type FilteredType = Exclude<GroupTypeFilter, 'all'>;

/** In the order in which they are sent. */
export const ALL_TYPES: FilteredType[] = [
  GroupTypeFilter.local,
  GroupTypeFilter.sync,
  GroupTypeFilter.user_attributes,
  GroupTypeFilter.system,
];

/** Ticks or unticks one type, or with "all" every type. */
export function toggleType(
  ticked: readonly FilteredType[],
  toggled: GroupTypeFilter,
): FilteredType[] {
  if (toggled === GroupTypeFilter.all) return ticked.length === ALL_TYPES.length ? [] : ALL_TYPES;
  return ALL_TYPES.filter((type) => ticked.includes(type) !== (type === toggled));
}
