import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { Section } from '../shared/Section';
import { useAnalyticsContext } from './AnalyticsContext';
import { Widget } from './Widget';

/** How much was written during the month. */
export function Overview() {
  const { postsCount, commentsCount, attachmentsCount } = useAnalyticsContext();
  if (!postsCount && !commentsCount && !attachmentsCount) return <Section hideMarginBottom />;
  return (
    <Widget titleId="overview" report="loop_overview">
      <OverviewStats>
        <OverviewStat type={OverviewStatType.posts} count={postsCount} />
        <OverviewStat type={OverviewStatType.comments} count={commentsCount} />
        <OverviewStat type={OverviewStatType.attachments} count={attachmentsCount} />
      </OverviewStats>
    </Widget>
  );
}
