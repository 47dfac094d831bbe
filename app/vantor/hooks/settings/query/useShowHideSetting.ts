import { useQuery } from '@apollo/client/react';
import { GET_SHOW_HIDE_SETTINGS } from 'app/vantor/gql/src/settings/query/getShowHideSettings';
import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';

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

/** The named element's visibility setting, if it has one. All elements share a single request. */
export function useShowHideSetting({ name }: { name: string }) {
  const { loading, error, data } = useQuery(GET_SHOW_HIDE_SETTINGS);
  const settings = data?.getShowHideSettings.settings as Record<string, ShowHideRecord> | undefined;
  // A refetch, e.g. after a reconnect, must not count as loading, or elements would disappear.
  const isPending = loading && !data;
  const isOverdue = useIsOverdue('GetShowHideSettings', isPending);
  return { loading: isPending && !isOverdue, isOverdue, error, data: settings?.[name] };
}
