import { useAppSettings } from 'lib/ui';

/** Whether the organisation sends newsletters. */
export const useNewsletterEnabled = () => useAppSettings().newsletter_settings?.enabled === true;
