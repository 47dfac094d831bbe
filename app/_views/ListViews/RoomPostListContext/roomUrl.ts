import type { Query } from 'app/_helpers/hooks/query';
import type { RoomProps } from 'app/vantor/hooks/rooms/query/Room';
import { type RoomPostListAction, RoomPostListActionType } from './roomPostListReducer';

export const DEFAULT_DASHBOARD_PAGE = 'details';

/** A query value as text; empty if it is missing, has no value or is repeated. */
export const queryText = (value: Query[string] | undefined) =>
  typeof value === 'string' ? value : '';

/** The actions that apply a URL's filters. A URL without `q` keeps the current text. */
export function filterActions({ folder, q, unread }: Query, defaultFolder: string) {
  const { setFolderValue, setSearchValue, setShowUnread } = RoomPostListActionType;
  const searchValue = queryText(q);
  const actions: RoomPostListAction[] = [
    { type: setFolderValue, folderValue: queryText(folder) || defaultFolder },
    { type: setShowUnread, showUnread: Boolean(unread) },
  ];
  if (searchValue) actions.push({ type: setSearchValue, searchValue });
  return actions;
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
