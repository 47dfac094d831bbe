import { LoadFailure } from 'app/_components/LoadFailure';
import {
  DownloadButton,
  DownloadRow,
} from 'app/_components/SharedDashboardComponents/DownloadButton';
import { Translate } from 'app/_translate';
import { ScrolledRows } from 'app/_views/Dashboards/ScrolledRows';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { CourseProgressListItem } from 'app/_views/ListViews/ListItems/Training/CourseProgressListItem';
import { UserProgressListItem } from 'app/_views/ListViews/ListItems/Training/UserProgressListItem';
import { useAdminTrainingLearnersPaginated } from 'app/vantor/hooks/dashboards/query/useAdminTrainingLearnersPaginated';
import {
  type LearnerCourse as Course,
  useLearnerCourses,
} from 'app/vantor/hooks/dashboards/query/useLearnerCourses';
import { useTrainingDashboardReport } from 'app/vantor/hooks/dashboards/query/useTrainingDashboardReport';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useCallback, useState } from 'react';
import { useLessonsFooter } from '../useLessonsFooter';
import { useTrainingDashboardContext } from './TrainingDashboardContext';

type LearnerRow = ReturnType<typeof useAdminTrainingLearnersPaginated>['data'][number];

export function Learners() {
  const { searchValue, statusType, searchValues } = useTrainingDashboardContext();
  const { getReport } = useTrainingDashboardReport({ roomId: 0 });
  const pager = useAdminTrainingLearnersPaginated({
    query: searchValue,
    completeness: statusType,
    fieldFilters: searchValues,
  });
  useRefetchOnNewPost(undefined, pager);
  return (
    <>
      <DownloadRow>
        <DownloadButton onRequest={(email) => getReport({ email })} />
      </DownloadRow>
      <ScrolledRows pager={pager}>{(learner) => <Learner learner={learner} />}</ScrolledRows>
    </>
  );
}

/** A learner's courses are loaded when the footer is first opened. */
function Learner({ learner }: { learner: LearnerRow }) {
  const { totalCourses, coursesCompleted } = learner.trainingDashboard ?? {};
  const [wasOpened, setWasOpened] = useState(false);
  const Component = useCallback(
    () => wasOpened && <LearnerCourses userId={learner.id} />,
    [wasOpened, learner.id],
  );
  return (
    <UserProgressListItem
      user={learner}
      progress={{
        total: totalCourses,
        completed: coursesCompleted,
        labelId: 'complete_courses_desc',
      }}
      showFooter
      footer={{
        showLabel: <Translate id="show_courses" />,
        hideLabel: <Translate id="hide_courses" />,
        onClick: () => setWasOpened(true),
        Component,
      }}
    />
  );
}

function LearnerCourses({ userId }: { userId: number }) {
  const { loading, error, refetch, data } = useLearnerCourses({ userId });
  if (loading) return <Spinner isRelative size={100} />;
  return (
    <Inset>
      {error && <LoadFailure error={error} onRetry={refetch} />}
      {data.map((course) => (
        <LearnerCourse key={course.id} course={course} />
      ))}
    </Inset>
  );
}

function LearnerCourse({ course }: { course: Course }) {
  const footer = useLessonsFooter(course.typeSpecificProps?.lessons);
  return (
    <CourseProgressListItem
      border
      clickable={false}
      course={course}
      labelId="complete_learners_desc"
      totalKey="typeSpecificProps.totalLessons"
      completedKey="typeSpecificProps.lessonsCompleted"
      showFooter
      footer={footer}
    />
  );
}

const Inset = styled.div`
  padding: 0.5rem 0.5rem 0;
`;
