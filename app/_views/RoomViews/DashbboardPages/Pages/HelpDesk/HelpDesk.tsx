import Fade from '@mui/material/Fade';
import { LoadFailure } from 'app/_components/LoadFailure';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Base } from '../Base';
import { NoContent } from '../shared/NoContent';
import { Section } from '../shared/Section';
import { DaysBackType, useHelpDeskContext, withHelpDeskContext } from './HelpDeskContext';
import { TicketCount } from './TicketCount/TicketCount';

const FADE_DURATION = 350;

const periodLabels: Record<DaysBackType, PhraseId> = {
  overall: 'overall',
  sevenDays: 'last_seven_days',
  thirtyDays: 'last_thirty_days',
};

/** A room's ticket figures for a period. */
function HelpDesk() {
  const { roomBanner } = useRoomPostListContext();
  const { loading, hasData, summary, daysBackStateType, isEditing } = useHelpDeskContext();
  const title = useTranslate({ id: 'help_desk' });
  const openTickets = summary.find(({ id }) => id === OverviewStatType.openTickets)?.count;
  const isIdle = daysBackStateType === DaysBackType.overall && !openTickets;
  return (
    <Base type={DashboardPageType.helpdesk} label={title} bannerIcon={roomBanner} variant="large">
      <title>{title}</title>
      <DaysBack />
      {loading && <Spinner isRelative size={100} />}
      {hasData && (
        <Fade key={daysBackStateType} in appear timeout={FADE_DURATION}>
          <div>
            <Summary />
          </div>
        </Fade>
      )}
      {(hasData || isEditing) && (
        <Fade in appear timeout={FADE_DURATION}>
          <div>
            {isIdle && !isEditing ? (
              <NoContent language="no_content_help_desk_dashboard" />
            ) : (
              <TicketCount />
            )}
          </div>
        </Fade>
      )}
    </Base>
  );
}

function DaysBack() {
  const { onSetDaysBack, error, refetch } = useHelpDeskContext();
  const toggles = Object.values(DaysBackType).map((id) => ({
    id,
    label: <Translate id={periodLabels[id]} />,
    onClick: () => onSetDaysBack(id),
  }));
  return (
    <Section hideMarginBottom>
      <ToggleContentView toggles={toggles} />
      {error && <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />}
    </Section>
  );
}

function Summary() {
  const { summary, daysBackStateType } = useHelpDeskContext();
  const isOverall = daysBackStateType === DaysBackType.overall;
  return (
    <Section>
      <Pairs style={{ justifyContent: isOverall ? 'center' : 'space-between' }}>
        {summary.map(({ id, count }) => {
          const type = Object.values(OverviewStatType).find((known) => known === id);
          return type && <OverviewStat key={id} type={type} count={count} />;
        })}
      </Pairs>
    </Section>
  );
}

const Pairs = styled(OverviewStats)`
  > * {
    width: 45%;
  }
`;

export default withHelpDeskContext(HelpDesk);
