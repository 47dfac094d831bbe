import type { Query } from 'app/_helpers/hooks/query';
import type { RoomProps } from 'app/vantor/hooks/rooms/query/Room';

export const DEFAULT_DASHBOARD_PAGE = 'details';
export const ALL_FOLDERS = 'all';

/** A query value as text; empty if it is missing, has no value or is repeated. */
export const queryText = (value: Query[string] | undefined) =>
  typeof value === 'string' ? value : '';

/** The filters of a room's posts tab. */
export interface RoomFilters {
  searchValue: string;
  showUnread: boolean;
  folderValue: string;
}

export const NO_FILTERS: RoomFilters = {
  searchValue: '',
  showUnread: false,
  folderValue: ALL_FOLDERS,
};

/** A room's URL, as far as it decides the filters. */
export interface FilteredUrl {
  roomId: string;
  query: Query;
  /** Applies if the query names no folder. */
  defaultFolder: string;
}

/** The filters after going from one URL to another. Without `q`, the text stays within its room. */
export function followUrl(
  { searchValue }: RoomFilters,
  from: FilteredUrl | undefined,
  { roomId, query, defaultFolder }: FilteredUrl,
): RoomFilters {
  return {
    searchValue: queryText(query.q) || (from?.roomId === roomId ? searchValue : ''),
    showUnread: Boolean(query.unread),
    folderValue: queryText(query.folder) || defaultFolder,
  };
}

/** The page in the URL if the room has it, otherwise the room's default page. */
export function dashboardPageOf(
  { page }: Query,
  { dashboards, selectedDashboard }: Pick<RoomProps, 'dashboards' | 'selectedDashboard'>,
): string {
  const named = dashboards?.find(({ key }) => key === page);
  return named?.key || selectedDashboard || DEFAULT_DASHBOARD_PAGE;
}

/** The index of the tab that a path selects: posts, members or settings. */
export function selectedTabOf(pathname: string) {
  if (pathname.includes('members')) return 1;
  return pathname.includes('details') ? 2 : 0;
}

interface FolderChoice {
  value?: string | number;
  suboption?: boolean;
  disabled?: boolean;
  isGroupLabel?: boolean;
}

/** The option for a folder value: an exact match, else a sub-option such as "5-34" for "34". */
export function matchFolderOption(options: readonly FolderChoice[], folderValue: string) {
  const match =
    options.find(({ value }) => String(value) === folderValue) ??
    options.find(({ value, suboption }) => suboption && `${value}-`.includes(`-${folderValue}-`));
  return match && String(match.value);
}

/** The first option that a member could choose. */
export function firstFolderOption(options: readonly FolderChoice[]) {
  const first = options.find(({ disabled, isGroupLabel }) => !disabled && !isGroupLabel);
  return first && String(first.value);
}
