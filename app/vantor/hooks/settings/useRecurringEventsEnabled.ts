import { useAppSettings } from 'lib/ui';

/** Whether events may repeat. */
export const useRecurringEventsEnabled = () =>
  useAppSettings().recurring_events_settings?.enabled === true;
