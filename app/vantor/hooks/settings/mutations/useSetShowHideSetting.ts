import { setting } from 'app/vantor/client/queueLink';
import { SET_SHOW_HIDE_SETTING } from 'app/vantor/gql/src/settings/mutation/setShowHideSetting';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { ShowHideRecord } from '../query/useShowHideSetting';

/** Sets which members and groups a UI element is hidden from. */
export function useSetShowHideSetting() {
  const { stringifyJSON } = useStringifyJSON();
  const [setShowHideSetting, state] = useAction(
    SET_SHOW_HIDE_SETTING,
    ({ name, value }: { name: string; value: ShowHideRecord }) => ({
      variables: { input: { name, value: stringifyJSON(value) } },
      // Each response holds the settings of all elements.
      context: setting('showHide'),
    }),
  );
  return { setShowHideSetting, ...state };
}
