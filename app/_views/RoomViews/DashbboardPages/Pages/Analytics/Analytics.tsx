import { LoadFailure } from 'app/_components/LoadFailure';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { useTranslate } from 'app/_translate';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { Spinner } from 'lib/components/Spinner';
import { ErrorBoundary } from 'lib/ui';
import { Base } from '../Base';
import { Section } from '../shared/Section';
import { useAnalyticsContext, withAnalyticsContextProvider } from './AnalyticsContext';
import { PageViews, ViewsByBrowser, VisitorMap } from './chartWidgets';
import { DatePicker } from './DatePicker';
import {
  EngagementMethod,
  MostViewedPosts,
  PopularAttachments,
  UserPageViews,
} from './listWidgets';
import { Overview } from './Overview';

/** In page order. */
const WIDGETS = {
  Overview,
  PageViews,
  ViewsByBrowser,
  MostViewedPosts,
  PopularAttachments,
  VisitorMap,
  UserPageViews,
  EngagementMethod,
};

/** A room's figures for one month. */
function Analytics() {
  const { roomBanner } = useRoomPostListContext();
  const title = useTranslate({ id: 'analytics' });
  return (
    <Base
      type={DashboardPageType.analytics}
      label={title}
      bannerIcon={roomBanner}
      variant="large"
      extraProps={<DatePicker />}
    >
      <title>{title}</title>
      <AnalyticsStructure />
    </Base>
  );
}

function AnalyticsStructure() {
  const { loading, error, refetch, date } = useAnalyticsContext();
  if (loading) return <Spinner isRelative />;
  if (error) {
    return (
      <Section>
        <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />
      </Section>
    );
  }
  return Object.entries(WIDGETS).map(([name, Widget]) => (
    <ErrorBoundary key={name} resetKey={date}>
      <Widget />
    </ErrorBoundary>
  ));
}

export default withAnalyticsContextProvider(Analytics);
