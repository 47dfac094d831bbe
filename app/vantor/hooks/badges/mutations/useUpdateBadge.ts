import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_BADGE } from 'app/vantor/gql/src/badges/mutation/updateBadge';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { afterBadgeChange, awardsOf, type BadgeSettings, useBadgeInput } from './badgeChange';

/** Updates a badge and refreshes the profiles that show it. */
export function useUpdateBadge({ badgeId }: { badgeId: number }) {
  const inputOf = useBadgeInput();
  const [updateBadge, state] = useAction(UPDATE_BADGE, (badge: BadgeSettings) => ({
    variables: { input: { ...inputOf(badge), id: badgeId } },
    context: setting(awardsOf(badgeId)),
    ...afterBadgeChange,
  }));
  return { updateBadge, ...state };
}
