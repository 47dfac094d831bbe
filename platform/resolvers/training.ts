/*
 * Answers training queries by turning courses into filtered pages, progress totals or a mailed
 * table. Resolvers first choose the courses: all of them, the caller's own, or that of one room.
 * `coursePage` and `learnerPage` then attach progress to each entry, filter by it and cut out a
 * page, while `totalsOf` counts over the whole selection. The dashboard query reuses both page
 * builders and copies chosen fields from their rows.
 */
import type { Context } from '../context';
import type { TrainingDashboardInput, TrainingInput } from '../generated/resolvers';
import { foundMember, requireAdministrator } from '../guards';
import { mailReport } from '../mail';
import { matchesProfile, profileFiltersIn } from '../members/matchesProfile';
import { pageOf } from '../paging';
import { visibleRoom } from '../rooms/roomAccess';
import {
  allCourses,
  type Course,
  courseIn,
  courseProgress,
  coursesOf,
  learnerProgress,
  learnersOf,
} from '../training/courses';
import type { Resolvers } from './types';

/**
 * The part of a progress result that courses and learners have in common, so `matches` can judge
 * both.
 */
type Counts = { totalLessons: number; lessonsCompleted: number };

/**
 * The completeness test excludes the opposite state, so leaving `completeness` out keeps both.
 * With 3 of 3 lessons done the entry is complete and fails only for 'incomplete'; with 2 of 3 it
 * fails only for 'complete'. A course without lessons has 0 of 0 done, and the first condition
 * makes it count as incomplete.
 */
function matches({ query, completeness }: TrainingInput, name: string, counts: Counts): boolean {
  const isComplete = counts.totalLessons > 0 && counts.lessonsCompleted === counts.totalLessons;
  return (
    name.toLowerCase().includes(query?.trim().toLowerCase() ?? '') &&
    completeness !== (isComplete ? 'incomplete' : 'complete')
  );
}

/**
 * Progress is worked out for every course before paging, because the filter needs it and a page
 * should be filled with matches only. The rows carry all fields of the room, so a caller that
 * returns them as plain JSON has to pick fields first.
 */
function coursePage({ store }: Context, courses: Course[], input: TrainingInput) {
  const matching = courses
    .map((course) => ({ ...course.room, trainingDashboard: courseProgress(store, course) }))
    .filter(({ name, trainingDashboard }) => matches(input, name, trainingDashboard));
  const { rows, cursor } = pageOf(matching, input);
  return { courses: rows, cursor };
}

/**
 * Profile filters run first, which spares the progress calculation for learners they exclude.
 * Progress covers just those of the given courses that the learner takes, so the same person can
 * be complete in a room's list and incomplete in the list over all courses. The search text joins
 * display name and alias, and a query may match either.
 */
function learnerPage(context: Context, courses: Course[], input: TrainingInput) {
  const filters = profileFiltersIn(input.fieldFilters);
  const matching = learnersOf(courses)
    .filter((user) => matchesProfile(context, user, filters))
    .map((user) => ({
      ...user,
      trainingDashboard: learnerProgress(context.store, coursesOf(courses, user), user),
    }))
    .filter((user) => matches(input, `${user.displayName} ${user.alias}`, user.trainingDashboard));
  const { rows, cursor } = pageOf(matching, input);
  return { learners: rows, cursor };
}

/**
 * Lessons are counted once per course, not per learner: courses with 3 and 4 lessons give 7,
 * however many people take them.
 */
const totalsOf = (courses: Course[]) => ({
  totalCourses: courses.length,
  totalLessons: courses.flatMap(({ lessons }) => lessons).length,
  totalLearners: learnersOf(courses).length,
});

/** Only the caller's own progress counts here, even in the rooms that they own. */
const myCourses = (context: Context) =>
  coursesOf(allCourses(context), context.member).map((course) => ({
    ...course,
    learners: [context.member],
  }));

/**
 * Room queries get their course here, so the room passes through `visibleRoom` with the caller's
 * context before its learners are read.
 */
const roomCourse = (context: Context, roomId: number) =>
  courseIn(context, visibleRoom(context, roomId));

/** One of these lists as JSON, which nothing filters for the reader: it picks public fields only. */
function trainingList(context: Context, input: TrainingDashboardInput) {
  // `searchValue` is renamed because the page builders expect `query`. No completeness or profile
  // filters are handed on, so these lists are narrowed by the search text alone.
  const { type, roomId, searchValue: query, cursor } = input;
  // This has to come before the lists are built, since both of these types read every course.
  if (type === 'courses' || type === 'learners') requireAdministrator(context);
  if (type === 'courses' || type === 'myTraining') {
    const courses = type === 'courses' ? allCourses(context) : myCourses(context);
    const page = coursePage(context, courses, { query, cursor });
    const items = page.courses.map(({ id, name, iconUrl, svgIcon, trainingDashboard }) => {
      return { id, name, iconUrl, svgIcon, trainingDashboard };
    });
    // The totals come from the whole selection, not from the page, so they stay the same while the
    // reader searches or scrolls.
    return { trainingDashboard: { items, progress: totalsOf(courses) }, cursor: page.cursor };
  }
  // A room becomes a list of one course, which lets `learnerPage` serve both cases.
  const courses = type === 'room' ? [roomCourse(context, roomId)] : allCourses(context);
  const page = learnerPage(context, courses, { query, cursor });
  const items = page.learners.map(({ id, displayName, avatarSrc, trainingDashboard }) => {
    return { id, displayName, avatarSrc, trainingDashboard };
  });
  return { trainingDashboard: { items, progress: totalsOf(courses) }, cursor: page.cursor };
}

export const training: Resolvers = {
  Query: {
    getAdminTrainingCoursesPaginated: (_, { input }, context) =>
      coursePage(context, allCourses(context), input),

    getAdminTrainingLearnersPaginated: (_, { input }, context) =>
      learnerPage(context, allCourses(context), input),

    getAdminTrainingCoursesProgress: (_, __, context) => totalsOf(allCourses(context)),
    getAdminTrainingLearnersProgress: (_, __, context) => totalsOf(allCourses(context)),

    getLearnerCourses: (_, { userId }, context) => {
      const learner = foundMember(context.store, userId);
      const courses = coursesOf(allCourses(context), learner).map((course) => {
        const { id, name, iconUrl, svgIcon } = course.room;
        // Passing a single course gives the learner's progress in that course instead of a sum
        // over all of them.
        const typeSpecificProps = learnerProgress(context.store, [course], learner);
        return { id, name, iconUrl, svgIcon, typeSpecificProps };
      });
      return { courses };
    },

    getMyTrainingPaginated: (_, { input }, context) =>
      coursePage(context, myCourses(context), input),

    getMyTrainingProgress: (_, __, context) =>
      learnerProgress(context.store, myCourses(context), context.member),

    getRoomTrainingPaginated: (_, { input }, context) =>
      learnerPage(context, [roomCourse(context, input.roomId)], input),

    getRoomTrainingProgress: (_, { roomId }, context) =>
      courseProgress(context.store, roomCourse(context, roomId)),

    getTrainingDashboardReport: (_, { input: { roomId, email } }, context) => {
      // Room id 0 stands for all courses and needs an administrator; other ids go through
      // `roomCourse` instead.
      if (roomId === 0) requireAdministrator(context);
      const only = roomId === 0 ? undefined : roomCourse(context, roomId);
      // Builds one row per course, learner and lesson: 2 learners in a course of 3 lessons give 6
      // rows. Nothing here limits the rows to the reader, so a member's report depends on which
      // learners `roomCourse` leaves in the course.
      const rows = (only ? [only] : allCourses(context)).flatMap((course) =>
        course.learners.flatMap((learner) =>
          learnerProgress(context.store, [course], learner).lessons.map(({ name, completed }) => [
            course.room.name,
            learner.displayName,
            name,
            completed ? 'Yes' : 'No',
          ]),
        ),
      );
      const subject = only ? `Training in ${only.room.name}` : 'All training';
      const head = ['Course', 'Learner', 'Lesson', 'Completed'];
      return mailReport(context, email, subject, [head, ...rows]);
    },

    getTrainingDashboard: (_, { input }, context) => trainingList(context, input),
  },
};
