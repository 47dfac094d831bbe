import { CREATE_BADGE } from 'app/vantor/gql/src/badges/mutation/createBadge';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { afterBadgeChange, type BadgeSettings, useBadgeInput } from './badgeChange';

/** Adds a badge. */
export function useCreateBadge() {
  const inputOf = useBadgeInput();
  const [createBadge, state] = useAction(CREATE_BADGE, (badge: BadgeSettings) => ({
    variables: { input: inputOf(badge) },
    ...afterBadgeChange,
  }));
  return { createBadge, ...state };
}
