import type { AdminLevel } from 'app/types';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';

const CAN_SEE_ADMIN_OPTIONS: readonly (AdminLevel | undefined)[] = ['app', 'super'];

/** Whether the member may set the room options that are closed to a room's owners. */
export const useIsAdminOptionsVisible = () =>
  CAN_SEE_ADMIN_OPTIONS.includes(useGetMyUserAdminLevel().adminLevel);
