const SortTypeMap = {
  recent: 'last_comment_timestamp_dt:desc',
  desc: 'due_date:desc',
  asc: 'due_date:asc',
};

/** The selects' values are the server's own. */
export interface RoomTaskFilter
  extends Record<'status' | 'priority' | 'folder' | 'sort', string | number> {
  taskToggleType: 'mine' | 'all';
  searchValue: string;
}

export const DEFAULT_INITIAL_STATE: RoomTaskFilter = {
  taskToggleType: 'mine',
  status: 'not started||in progress',
  priority: 'all',
  folder: 'all',
  sort: SortTypeMap.asc,
  searchValue: '',
};

export function roomFilterString(filter: RoomTaskFilter, userId: number | undefined): string {
  const { taskToggleType, status, priority, folder, sort, searchValue } = filter;
  const query = new URLSearchParams();
  if (taskToggleType === 'mine') query.append('assigned_to', String(userId));
  for (const [key, value] of Object.entries({ done: status, priority, folder_id_i: folder })) {
    if (value !== 'all') query.append(key, String(value));
  }
  if (sort) query.append('adv_custom_sort', String(sort));
  if (searchValue) query.append('q', searchValue);
  return query.toString();
}
