import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import {
  type ReportPeriod,
  ReportType,
  useAppAnalytics,
} from 'app/vantor/hooks/analytics/query/useAppAnalytics';
import { useState } from 'react';

/** The period shown and its figures. Custom dates are kept when another period is chosen. */
export const [withAppAnalyticsContextProvider, useAppAnalyticsContext] = createDashboardContext(
  () => {
    const [period, setPeriod] = useState<ReportPeriod>({ reportType: ReportType.week });
    return { ...useAppAnalytics(period), period, setPeriod };
  },
);
