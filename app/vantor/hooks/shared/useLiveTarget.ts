import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';

const NOBODY = 0;

/** Subscription variables for the signed-in member. Use only inside the signed-in shell. */
export function useLiveTarget() {
  const { quibp_id: appId } = useAppSettings();
  const { data: user } = useUser();
  return { appId, userId: user?.id ?? NOBODY };
}
