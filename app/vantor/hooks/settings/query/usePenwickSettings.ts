import { isLoggedIn } from 'app/_helpers/auth/utils';
import { GET_PENWICK_SETTINGS } from 'app/vantor/gql/src/settings/query/getPenwickSettings';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export interface ButtonGroup {
  buttons: string[];
  /** How many buttons show directly; the others are behind the group's "more" button. */
  buttonsVisible?: number;
  align?: string;
}

export interface PenwickSettings {
  allButtons?: Record<string, ButtonGroup> | null;
  mobileButtons?: { left?: string[]; right?: string[] } | null;
  customColors?: string[] | null;
}

/** The organisation's options for the rich-text editor. Visitors get none. */
export function usePenwickSettings() {
  const { loading, error, data } = useQuery(GET_PENWICK_SETTINGS, {
    skip: !isLoggedIn(),
    // Without them the editor has its usual buttons.
    context: { hasDefault: true },
  });
  const settings = data?.getPenwickSettings.settings as PenwickSettings | null | undefined;
  return { loading, error, data: settings };
}

/** Fetches the options ahead of the editor that will need them. */
export function useLazyPenwickSettings() {
  const [getPenwickSettings] = useLazyQuery(GET_PENWICK_SETTINGS);
  return { getPenwickSettings };
}
