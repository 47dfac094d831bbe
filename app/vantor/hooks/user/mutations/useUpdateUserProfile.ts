import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_USER_PROFILE } from 'app/vantor/gql/src/users/mutation/updateUserProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

interface ProfileChanges {
  firstName?: string;
  lastName?: string;
  /** By field name. */
  customFormFields?: Record<string, unknown>;
}

/** Saves a member's names and profile fields. Whatever is left out keeps its stored value. */
export function useUpdateUserProfile({ userId }: { userId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [updateUserProfile, state] = useAction(
    UPDATE_USER_PROFILE,
    ({ firstName, lastName, customFormFields }: ProfileChanges) => ({
      variables: {
        input: { userId, firstName, lastName, customFormFields: stringifyJSON(customFormFields) },
      },
      context: setting(`profile:${userId}`),
    }),
  );
  return { updateUserProfile, ...state };
}
