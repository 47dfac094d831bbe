import { useAppSettings } from 'lib/ui';

/** Whether posts may be written now and published later. */
export const useScheduledPostsEnabled = () =>
  useAppSettings().scheduled_posts_settings?.enabled === true;
