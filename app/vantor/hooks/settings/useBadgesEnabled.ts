import { useAppSettings } from 'lib/ui';

/** Whether the organisation gives badges to its members. */
export const useBadgesEnabled = () => useAppSettings().badge_settings?.enabled === true;
