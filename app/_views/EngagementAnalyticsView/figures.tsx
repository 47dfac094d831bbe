import { AreaSpline } from 'app/_components/Chartwells/AreaSpline';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { useAppAnalyticsContext } from './AppAnalyticsContext';
import { HeadedSection } from './HeadedSection';

export function Overview() {
  const { data } = useAppAnalyticsContext();
  const { uniqueDesktopCounts: desktop, uniqueMobileCounts: mobile } = data;
  return (
    <HeadedSection titleId="overview">
      <Rows>
        <OverviewStats>
          <OverviewStat type="activeUsers" count={data.activeUsersCount ?? 0} />
          <OverviewStat type="loggedInUsers" count={data.loggedInUsersCount ?? 0} />
          <OverviewStat type="contentCreators" count={data.contentCreatorsCount ?? 0} />
        </OverviewStats>
        <OverviewStats>
          <OverviewStat type="desktopUsers" count={desktop?.users} />
          <OverviewStat type="desktopOnlyUsers" count={desktop?.desktopOnly} />
          <OverviewStat type="mobileUsers" count={mobile?.users} />
          <OverviewStat type="mobileOnlyUsers" count={mobile?.mobileOnly} />
        </OverviewStats>
      </Rows>
    </HeadedSection>
  );
}

const SERIES = [
  { id: 'activeUsers', labelId: 'active_users' },
  { id: 'loggedInUsers', labelId: 'logged_in' },
  { id: 'contentCreators', labelId: 'content_creators' },
] as const;

export function DailyViews() {
  const { translate } = useTranslation();
  const { dailyActivity } = useAppAnalyticsContext().data;
  const [selected, setSelected] = useState<(typeof SERIES)[number]['id']>('activeUsers');
  const { categories = [], values = [] } = dailyActivity?.[selected] ?? {};
  return (
    <HeadedSection titleId="daily_activity">
      <ToggleContentView
        toggles={SERIES.map(({ id, labelId }) => ({
          id,
          label: translate(labelId),
          onClick: () => setSelected(id),
        }))}
      />
      <AreaSpline
        label={translate('daily_activity')}
        categories={categories}
        series={[{ data: values }]}
      />
    </HeadedSection>
  );
}

const Rows = styled.div`
  display: grid;
  gap: 1.5rem;
`;
