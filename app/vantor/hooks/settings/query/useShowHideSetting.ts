import { GET_SHOW_HIDE_SETTINGS } from 'app/vantor/gql/src/settings/query/getShowHideSettings';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';
import { useSharedQuery } from 'app/vantor/hooks/shared/useSharedQuery';

/** A member or a group. */
export interface ShowHideEntry {
  type: 'group' | 'user';
  id: number;
  name?: string;
}

/** Who a UI element is hidden from, and how it is styled for everyone else. */
export interface ShowHideRecord {
  showExclude?: ShowHideEntry[];
  /** Exceptions to `showExclude`: these members and groups still see the element. */
  showInclude?: ShowHideEntry[];
  /** Inline style declarations. */
  customCSS?: string;
}

type Settings = Record<string, ShowHideRecord> | undefined;

/** The named element's visibility setting, if it has one. All elements share a single request. */
export function useShowHideSetting({ name }: { name: string }) {
  const { loading, error, data } = useSharedQuery(GET_SHOW_HIDE_SETTINGS);
  const settings = data?.getShowHideSettings.settings as Settings;
  // A refetch, e.g. after a reconnect, must not count as loading, or elements would disappear.
  const isPending = loading && !data;
  const isOverdue = useIsOverdue('GetShowHideSettings', isPending);
  return { loading: isPending && !isOverdue, isOverdue, error, data: settings?.[name] };
}

/** Returns a function that fetches an element's setting as it is now. */
export function useFetchShowHideSetting() {
  const fetchLatest = useFetchLatest(GET_SHOW_HIDE_SETTINGS);
  return async (name: string): Promise<ShowHideRecord> => {
    const settings = (await fetchLatest({}))?.getShowHideSettings.settings as Settings;
    return settings?.[name] ?? {};
  };
}
