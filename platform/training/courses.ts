import type { Actor } from '../context';
import { plainTitle } from '../posts/plainTitle';
import { isCompleted, typeOf } from '../posts/status';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { byDisplayName } from '../store/members';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import { administersRoom, type Room } from '../store/rooms';

/** A room's training, as far as the caller may see it. */
export interface Course {
  room: Room;
  /** Oldest first. */
  lessons: Post[];
  /** All members for the room's admins. Anyone else sees only themselves. */
  learners: Member[];
}

const isLesson = (store: Store, post: Post) =>
  isCurrent(post) && typeOf(store, post) === 'training';

/** A room's whole course, whoever may see it. */
export const lessonsIn = (store: Store, roomId: number) =>
  store.posts.filter((post) => post.roomId === roomId && isLesson(store, post));

const lessonsFor = ({ store, member }: Actor) =>
  store.posts
    .filter((post) => isLesson(store, post))
    .filter((post) => maySeePost(store, post, member))
    .sort((a, b) => a.publishedAs - b.publishedAs);

export function courseIn(actor: Actor, room: Room, lessons = lessonsFor(actor)): Course {
  const { store, member } = actor;
  return {
    room,
    lessons: lessons.filter(({ roomId }) => roomId === room.id),
    learners: store.members
      .pick([...room.memberIds])
      .filter(
        ({ id, disabled }) => !disabled && (id === member.id || administersRoom(room, member)),
      )
      .sort(byDisplayName),
  };
}

/** The rooms with a lesson that the caller may read, by name. */
export function allCourses(actor: Actor): Course[] {
  const lessons = lessonsFor(actor);
  return actor.store.rooms
    .filter(({ id }) => lessons.some(({ roomId }) => roomId === id))
    .sort((a, b) => a.name.localeCompare(b.name))
    .map((room) => courseIn(actor, room, lessons));
}

export const coursesOf = (courses: Course[], { id }: Member) =>
  courses.filter(({ room }) => room.memberIds.has(id));

export const learnersOf = (courses: Course[]) =>
  [...new Set(courses.flatMap(({ learners }) => learners))].sort(byDisplayName);

/** The ids of the rooms whose course the caller has yet to finish. */
export function unfinishedCourses(actor: Actor): number[] {
  const { store, member } = actor;
  const open = lessonsFor(actor).filter((post) => !isCompleted(store, post, member));
  return [...new Set(open.map(({ roomId }) => roomId ?? 0))].filter((id) =>
    store.rooms.get(id)?.memberIds.has(member.id),
  );
}

/** A course without lessons can't be finished. */
export const hasFinished = (store: Store, lessons: Post[], learner: Member) =>
  lessons.length > 0 && lessons.every((post) => isCompleted(store, post, learner));

/** One learner's progress through these courses. */
export function learnerProgress(store: Store, courses: Course[], learner: Member) {
  const lessons = courses
    .flatMap((course) => course.lessons)
    .map((post) => ({
      postId: post.id,
      name: plainTitle(post),
      completed: isCompleted(store, post, learner),
    }));
  return {
    totalCourses: courses.length,
    coursesCompleted: courses.filter(({ lessons }) => hasFinished(store, lessons, learner)).length,
    totalLessons: lessons.length,
    lessonsCompleted: lessons.filter(({ completed }) => completed).length,
    lessons,
  };
}

/** All learners' progress through one course. A lesson is completed once all of them have. */
export function courseProgress(store: Store, course: Course) {
  const { lessons, learners } = course;
  const isDone = (post: Post) => learners.every((learner) => isCompleted(store, post, learner));
  return {
    totalLearners: learners.length,
    learnersCompleted: learners.filter((learner) => hasFinished(store, lessons, learner)).length,
    totalLessons: lessons.length,
    lessonsCompleted: learners.length > 0 ? lessons.filter(isDone).length : 0,
  };
}
