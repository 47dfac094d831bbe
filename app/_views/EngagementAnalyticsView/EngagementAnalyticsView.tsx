import { LoadFailure } from 'app/_components/LoadFailure';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { DownloadButton } from 'app/_components/SharedDashboardComponents/DownloadButton';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { useEngagementAnalyticsDashboardReport } from 'app/vantor/hooks/dashboards/query/useEngagementAnalyticsDashboardReport';
import { Spinner } from 'lib/components/Spinner';
import { ErrorBoundary } from 'lib/ui';
import { AnalyticsTypePicker } from './AnalyticsTypePicker';
import { useAppAnalyticsContext, withAppAnalyticsContextProvider } from './AppAnalyticsContext';
import { DailyViews, Overview } from './figures';
import { HeadedSection } from './HeadedSection';
import { MostActivePlugins, MostActivePosts, MostActiveRooms } from './tables';

/** How the organisation's members used the app over a period. */
function EngagementAnalyticsView() {
  const title = useTranslate({ id: 'engagement_analytics' });
  return (
    <div style={{ height: '100%', overflowY: 'auto' }}>
      <title>{title}</title>
      <Base
        padded
        type={DashboardPageType.appAnalytics}
        label={title}
        variant="large"
        extraProps={<AnalyticsTypePicker />}
      >
        <AnalyticsContent />
      </Base>
    </div>
  );
}

const sections = { Overview, DailyViews, MostActiveRooms, MostActivePosts, MostActivePlugins };

function AnalyticsContent() {
  const { translate } = useTranslation();
  const { loading, data, error, refetch, period } = useAppAnalyticsContext();
  const { getReport } = useEngagementAnalyticsDashboardReport();
  if (data.status === 'running') {
    return (
      <HeadedSection titleId="compiling_your_data">
        <Spinner isRelative size={60} text={translate('analytics_compiling')} />
      </HeadedSection>
    );
  }
  if (loading) return <Spinner isRelative size={60} text={translate('analytics_loading')} />;
  if (error) {
    return (
      <Section>
        <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />
      </Section>
    );
  }
  return (
    <>
      <Section hideMarginBottom>
        <DownloadButton textId="download" onRequest={(email) => getReport({ ...period, email })} />
      </Section>
      {Object.entries(sections).map(([name, Part]) => (
        <ErrorBoundary key={name} resetKey={period}>
          <Part />
        </ErrorBoundary>
      ))}
    </>
  );
}

export default withAppAnalyticsContextProvider(EngagementAnalyticsView);
