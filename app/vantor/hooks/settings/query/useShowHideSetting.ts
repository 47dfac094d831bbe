import { useQuery } from '@apollo/client/react';
import { GET_SHOW_HIDE_SETTINGS } from 'app/vantor/gql/src/settings/query/getShowHideSettings';

/** A member or a group. */
export interface ShowHideEntry {
  type: 'group' | 'user';
  id: number;
  name?: string;
}

/** For whom one element of the screens is hidden, and how it looks to the others. */
export interface ShowHideRecord {
  showExclude?: ShowHideEntry[];
  /** See the element although they are excluded. */
  showInclude?: ShowHideEntry[];
  /** Inline style declarations. */
  customCSS?: string;
}

/** The record of the element with this name, if administrators have set one. All elements share one request. */
export function useShowHideSetting({ name }: { name: string }) {
  const { loading, error, data } = useQuery(GET_SHOW_HIDE_SETTINGS);
  const settings = data?.getShowHideSettings.settings as Record<string, ShowHideRecord> | undefined;
  // Asking again, as after a lost connection, takes no element off the screens.
  return { loading: loading && !data, error, data: settings?.[name] };
}
