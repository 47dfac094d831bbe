import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';

const NOBODY = 0;

/** Whose live events to ask for: the signed-in member's. Only below the signed-in shell is there one. */
export function useLiveTarget() {
  const { quibp_id: appId } = useAppSettings();
  const { data: user } = useUser();
  return { appId, userId: user?.id ?? NOBODY };
}
