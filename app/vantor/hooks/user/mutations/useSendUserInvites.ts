import { lookUp } from 'app/vantor/client/creationLink';
import type { SendUserInvitesInput } from 'app/vantor/gql/generated/operations';
import { SEARCH_FOR_MEMBER_BY_EMAIL } from 'app/vantor/gql/src/search/query/searchForMemberByEmail';
import { SEND_INVITES } from 'app/vantor/gql/src/users/mutation/sendInvites';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Invites people by email address into rooms and groups. */
export function useSendUserInvites() {
  const [sendUserInvites, state] = useAction(SEND_INVITES, (input: SendUserInvitesInput) => ({
    variables: { input },
    context: lookUp({
      query: SEARCH_FOR_MEMBER_BY_EMAIL,
      variables: { email: input.inviteUsers.at(-1)?.email ?? '' },
      find: ({ searchForMemberByEmail: member }) => (member ? [member] : []),
      respond: () => true,
      staysOpen: true,
    }),
  }));
  return { sendUserInvites, ...state };
}
