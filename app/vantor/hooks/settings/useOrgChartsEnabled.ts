import { useAppSettings } from 'lib/ui';

/** Whether profiles show the organisation chart. */
export const useOrgChartsEnabled = () => useAppSettings().org_charts_settings?.enabled === true;
