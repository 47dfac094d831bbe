import { useAppSettings } from 'lib/ui';

/** Whether editing the organisation chart is switched off for everybody. */
export const useIsOrgChartsViewOnly = () => useAppSettings().org_charts_settings?.viewOnly === true;
