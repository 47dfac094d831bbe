import { setting } from 'app/vantor/client/queueLink';
import { SET_LANGUAGE } from 'app/vantor/gql/src/settings/mutation/setLanguage';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets the signed-in member's language, as in "de-DE". It takes effect on the next load. */
export function useSetLanguage() {
  const [setLanguage, state] = useAction(SET_LANGUAGE, (code: string) => ({
    variables: { code },
    context: setting('language'),
  }));
  return { setLanguage, ...state };
}
