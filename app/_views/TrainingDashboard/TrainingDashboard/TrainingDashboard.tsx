import { ModalType } from 'app/_components/Modals/ModalType';
import { Refusal } from 'app/_components/Refusal';
import { DashboardHeaderType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { Section } from 'app/_components/SharedDashboardComponents/Section';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { DashboardScreen } from 'app/_views/Dashboards/DashboardScreen';
import { ScrolledRows } from 'app/_views/Dashboards/ScrolledRows';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { CourseProgressListItem } from 'app/_views/ListViews/ListItems/Training/CourseProgressListItem';
import { useAdminTrainingCoursesPaginated } from 'app/vantor/hooks/dashboards/query/useAdminTrainingCoursesPaginated';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { StatusToggle } from '../StatusToggle';
import { Learners } from './Learners';
import { Stats, useTotals } from './Stats';
import {
  TrainingDashboardViewType,
  useTrainingDashboardContext,
  withTrainingDashboardContextProvider,
} from './TrainingDashboardContext';

/** The administrators' overview of all courses and learners. */
function TrainingDashboard() {
  const totals = useTotals();
  return (
    <DashboardScreen type={DashboardHeaderType.trainingDashboard} titleId="training_dashboard">
      {isAccessRefused(totals.error) ? <Refusal /> : <Views totals={totals} />}
    </DashboardScreen>
  );
}

function Views({ totals }: { totals: ReturnType<typeof useTotals> }) {
  const { viewType, selectedFields, onSetView, onSetStatus, onKeywordChange } =
    useTrainingDashboardContext();
  const showsCourses = viewType === TrainingDashboardViewType.courses;
  const views = Object.values(TrainingDashboardViewType).map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => onSetView(id),
  }));
  return (
    <>
      <Section hideMarginBottom>
        <ToggleContentView toggles={views} />
      </Section>
      <Section>
        <Stats {...totals} />
      </Section>
      <Section hideMarginBottom>
        <StatusToggle onChange={onSetStatus} />
        <InputWithProfileFilter
          onChange={onKeywordChange}
          inputPlaceholderId="search"
          modalType={ModalType.trainingDashboardLearners}
          selectedFieldsCount={selectedFields.length}
          hideProfileFilter={showsCourses}
        />
      </Section>
      <Section>{showsCourses ? <Courses /> : <Learners />}</Section>
    </>
  );
}

function Courses() {
  const { searchValue, statusType } = useTrainingDashboardContext();
  const pager = useAdminTrainingCoursesPaginated({ query: searchValue, completeness: statusType });
  useRefetchOnNewPost(undefined, pager);
  return (
    <ScrolledRows pager={pager}>
      {(course) => (
        <CourseProgressListItem
          border
          course={course}
          labelId="complete_learners_desc"
          totalKey="trainingDashboard.totalLearners"
          completedKey="trainingDashboard.learnersCompleted"
        />
      )}
    </ScrolledRows>
  );
}

export default withTrainingDashboardContextProvider(TrainingDashboard);
