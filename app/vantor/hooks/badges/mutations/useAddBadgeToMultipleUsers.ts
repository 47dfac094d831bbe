import { setting } from 'app/vantor/client/queueLink';
import type { AddBadgeToMultipleInput } from 'app/vantor/gql/generated/operations';
import { ADD_BADGE_TO_MULTIPLE_USERS } from 'app/vantor/gql/src/badges/mutation/addBadgeToMultipleUsers';
import { GET_BADGE_DETAILS } from 'app/vantor/gql/src/badges/query/getBadgeDetails';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { awardsOf, forgetProfiles } from './badgeChange';

type Award = Omit<AddBadgeToMultipleInput, 'emails'> & { emails?: string[] };

/** Awards a badge to several members, by id or email. */
export function useAddBadgeToMultipleUsers() {
  const [addBadgeToMultipleUsers, state] = useAction(
    ADD_BADGE_TO_MULTIPLE_USERS,
    ({ emails = [], badgeId, ...award }: Award) => ({
      variables: { input: { ...award, badgeId, emails } },
      context: setting(awardsOf(badgeId)),
      refetchQueries: [{ query: GET_BADGE_DETAILS, variables: { badgeId } }],
      update: forgetProfiles,
    }),
  );
  return { addBadgeToMultipleUsers, ...state };
}
