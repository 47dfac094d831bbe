import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_BADGE } from 'app/vantor/gql/src/badges/mutation/createBadge';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query/getAllBadges';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { afterBadgeChange, type BadgeSettings, useBadgeInput } from './badgeChange';

/** Adds a badge. */
export function useCreateBadge() {
  const inputOf = useBadgeInput();
  const [createBadge, state] = useAction(CREATE_BADGE, (badge: BadgeSettings) => ({
    variables: { input: inputOf(badge) },
    context: lookUp({
      query: GET_ALL_BADGES,
      variables: {},
      find: ({ getAllBadges }) => getAllBadges.filter(isNamed(badge.name)),
    }),
    ...afterBadgeChange,
  }));
  return { createBadge, ...state };
}
