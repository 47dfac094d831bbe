import type { SendUserInvitesInput } from 'app/vantor/gql/generated/operations';
import { SEND_INVITES } from 'app/vantor/gql/src/users/mutation/sendInvites';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Invites people by email address into rooms and groups. */
export function useSendUserInvites() {
  const [sendUserInvites, state] = useAction(SEND_INVITES, (input: SendUserInvitesInput) => ({
    variables: { input },
  }));
  return { sendUserInvites, ...state };
}
