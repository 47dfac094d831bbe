import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_USER_BACKGROUND_IMAGE } from 'app/vantor/gql/src/users/mutation/updateUserBackgroundImage';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Makes an uploaded image a member's banner; screens use `useUploadBannerImage`. */
export function useUpdateUserBackgroundImage({ userId }: { userId: number }) {
  const [updateBackgroundImage, state] = useAction(
    UPDATE_USER_BACKGROUND_IMAGE,
    ({ relativeUrl }: { relativeUrl?: string }) => ({
      variables: { input: { userId, relativeUrl } },
      context: setting(`profile:${userId}`),
    }),
  );
  return { updateBackgroundImage, ...state };
}
