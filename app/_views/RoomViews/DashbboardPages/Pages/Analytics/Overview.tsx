import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { styled } from 'lib/styling';
import { Section } from '../shared/Section';
import { useAnalyticsContext } from './AnalyticsContext';
import { Widget } from './Widget';

/** How much was written during the month. */
export function Overview() {
  const { postsCount, commentsCount, attachmentsCount } = useAnalyticsContext();
  if (!postsCount && !commentsCount && !attachmentsCount) return <Section hideMarginBottom />;
  return (
    <Widget titleId="overview" report="loop_overview">
      <Stats>
        <OverviewStat type={OverviewStatType.posts} count={postsCount} />
        <OverviewStat type={OverviewStatType.comments} count={commentsCount} />
        <OverviewStat type={OverviewStatType.attachments} count={attachmentsCount} />
      </Stats>
    </Widget>
  );
}

/** Keeps the three figures on one line on a phone. */
const Stats = styled(OverviewStats)`
  && > * {
    flex: 1;
    min-width: auto;
  }
`;
