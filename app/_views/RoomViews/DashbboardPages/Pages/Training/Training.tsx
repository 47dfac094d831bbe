import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { DownloadButton } from 'app/_components/SharedDashboardComponents/DownloadButton';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import {
  OverviewStat,
  OverviewStats,
} from 'app/_components/SharedDashboardComponents/OverviewStat';
import { OverviewStatType } from 'app/_components/SharedDashboardComponents/OverviewStatType';
import { Translate, useTranslate } from 'app/_translate';
import { ScrolledRows } from 'app/_views/Dashboards/ScrolledRows';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { UserProgressListItem } from 'app/_views/ListViews/ListItems/Training/UserProgressListItem';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { StatusToggle } from 'app/_views/TrainingDashboard/StatusToggle';
import { useLessonsFooter } from 'app/_views/TrainingDashboard/useLessonsFooter';
import { useRoomTrainingProgress } from 'app/vantor/hooks/dashboards/query/useRoomTrainingProgress';
import { useTrainingDashboardReport } from 'app/vantor/hooks/dashboards/query/useTrainingDashboardReport';
import { styled } from 'lib/styling';
import { Base } from '../Base';
import { Section, StyledFlexContainer, StyledLabel } from '../shared/Section';
import { useTrainingContext, withTrainingContextProvider } from './TrainingContext';

/** How far a room's members are with its lessons. */
function Training() {
  const { roomBanner } = useRoomPostListContext();
  const title = useTranslate({ id: 'training' });
  return (
    <Base type={DashboardPageType.training} label={title} bannerIcon={roomBanner} variant="large">
      <title>{title}</title>
      <Stats />
      <Learners />
    </Base>
  );
}

function Stats() {
  const { roomId } = useTrainingContext();
  const progress = useRoomTrainingProgress({ roomId });
  const { error, refetch, data } = progress;
  const loading = progress.loading && !data;
  useRefetchOnNewPost(roomId, progress);
  if (error) {
    return (
      <Section>
        <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />
      </Section>
    );
  }
  return (
    <>
      <Section>
        <StyledLabel label={<Translate id="stats" />} />
        <OverviewStats>
          <OverviewStat
            type={OverviewStatType.lessonPosts}
            count={data?.totalLessons}
            loading={loading}
          />
          <OverviewStat
            type={OverviewStatType.learners}
            count={data?.totalLearners}
            loading={loading}
          />
        </OverviewStats>
      </Section>
      <Section>
        <StyledLabel label={<Translate id="overall_progress" />} />
        <ProgressBar
          completed={data?.learnersCompleted}
          total={data?.totalLearners}
          labelId="complete_learners_desc"
          loading={loading}
          padded
        />
      </Section>
    </>
  );
}

function Learners() {
  const { roomId, learners, selectedFields, onSetType, onKeywordChange } = useTrainingContext();
  const { getReport } = useTrainingDashboardReport({ roomId });
  return (
    <Section>
      <Heading>
        <StyledLabel label={<Translate id="individual_progress" />} />
        <DownloadButton onRequest={(email) => getReport({ email })} />
      </Heading>
      <StatusToggle onChange={onSetType} />
      <InputWithProfileFilter
        onChange={onKeywordChange}
        inputPlaceholderId="find_learners_in_this_list"
        modalType={ModalType.learnersFilter}
        selectedFieldsCount={selectedFields.length}
      />
      <ScrolledRows pager={learners}>{(learner) => <Learner learner={learner} />}</ScrolledRows>
    </Section>
  );
}

type LearnerRow = ReturnType<typeof useTrainingContext>['learners']['data'][number];

function Learner({ learner }: { learner: LearnerRow }) {
  const { totalLessons, lessonsCompleted, lessons } = learner.trainingDashboard ?? {};
  const footer = useLessonsFooter(lessons);
  return (
    <UserProgressListItem
      user={learner}
      progress={{
        total: totalLessons,
        completed: lessonsCompleted,
        labelId: 'complete_learners_lessons_desc',
      }}
      showFooter
      footer={footer}
    />
  );
}

const Heading = styled(StyledFlexContainer)`
  align-items: flex-end;
  margin-bottom: 0.5rem;
`;

export default withTrainingContextProvider(Training);
