import type { ClientTutorialType } from 'app/types/generated/schemaEnums';
import { SET_USER_CLIENT_TUTORIAL } from 'app/vantor/gql/src/users/mutation/setUserClientTutorial';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Remembers that a member has seen a tutorial. */
export function useSetUserClientTutorialSettings({ userId }: { userId: number }) {
  const [setUserTutorialSettingsTrue, state] = useAction(
    SET_USER_CLIENT_TUTORIAL,
    (type: ClientTutorialType) => ({ variables: { input: { userId, type } } }),
  );
  return { setUserTutorialSettingsTrue, ...state };
}
