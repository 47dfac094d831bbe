import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import {
  DownloadButton,
  DownloadRow,
} from 'app/_components/SharedDashboardComponents/DownloadButton';
import { KeywordInput } from 'app/_components/SharedDashboardComponents/KeywordInput';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate, useTranslate } from 'app/_translate';
import { PagedRows } from 'app/_views/Dashboards/PagedRows';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import {
  PolicyCompleteness,
  usePolicyDashboardReport,
} from 'app/vantor/hooks/dashboards/query/usePolicyDashboard';
import { Base } from '../Base';
import { Section, StyledLabel } from '../shared/Section';
import { Member } from './Member';
import {
  usePolicyDashboardContext,
  withPolicyDashboardContextProvider,
} from './PolicyDashboardContext';

/** How far a room's members are with accepting its policies. */
function Policy() {
  const { roomBanner } = useRoomPostListContext();
  const { users, progress, ...pager } = usePolicyDashboardContext();
  const title = useTranslate({ id: 'policy' });
  return (
    <Base type={DashboardPageType.policy} label={title} bannerIcon={roomBanner} variant="large">
      <title>{title}</title>
      {/* After a failure, zeros would pass for figures. */}
      {(progress || !pager.error) && <Stats />}
      <Filters />
      <Section>
        <PagedRows rows={users} pager={pager} loadMoreId="load_more_members">
          {(user) => <Member user={user} />}
        </PagedRows>
      </Section>
    </Base>
  );
}

function Stats() {
  const { progress, loading } = usePolicyDashboardContext();
  const { policyCount, userCount, totalCompleted } = progress ?? {};
  const isPending = loading && !progress;
  return (
    <>
      <Section>
        <StyledLabel label={<Translate id="stats" />} />
        <OverviewStats>
          <OverviewStat type={OverviewStatType.policies} count={policyCount} loading={isPending} />
          <OverviewStat type={OverviewStatType.members} count={userCount} loading={isPending} />
        </OverviewStats>
      </Section>
      <Section>
        <StyledLabel label={<Translate id="overall_progress" />} />
        <ProgressBar
          completed={totalCompleted}
          total={policyCount}
          labelId="complete_total_policy_desc"
          loading={isPending}
          padded
        />
      </Section>
    </>
  );
}

function Filters() {
  const { roomId, filter, onSetCompleteness, onSetSearchValue } = usePolicyDashboardContext();
  const { getReport } = usePolicyDashboardReport({ roomId });
  const toggles = Object.values(PolicyCompleteness).map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => onSetCompleteness(id),
  }));
  return (
    <Section hideMarginBottom>
      <DownloadRow>
        <DownloadButton onRequest={(email) => getReport({ email, ...filter })} />
      </DownloadRow>
      <ToggleContentView toggles={toggles} />
      <KeywordInput onChange={onSetSearchValue} />
    </Section>
  );
}

export default withPolicyDashboardContextProvider(Policy);
