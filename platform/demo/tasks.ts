/*
 * Gives one room a folder of single-status tasks, built from the rows of CHORES. The room is
 * looked up by the start of its name and the people by username, so rooms and members have to be
 * seeded first. Each row becomes a published post by the same author, with its answers stored as
 * form values.
 */
import { DAY, dayAt, secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { newPost } from '../store/posts';
import { FORMS } from './forms';
import { idOf } from './rooms';

/** Title, assignees, days until it is due, priority and status. */
const CHORES = [
  ['Get three quotes for the heat pump', 'ingrid', -40, 'High', 'done'],
  ['Measure the greenhouse, inside this time', 'jun', -30, 'Low', 'done'],
  ['Ask the council about the wall', 'ada', -12, 'Medium', 'done'],
  ['Order gutters &amp; downpipes', 'niall oleksandr', 8, 'Medium', 'in progress'],
  ['Cut new panes for the north side', 'jun', 15, 'High', 'not started'],
  ['Sign the heating contract', 'ada', 20, 'High', 'not started'],
  ['Find out who owns the fourth tank', 'wulandari', 34, 'Low', 'in progress'],
] as const;

/** A working group's long-running tasks, each with one status. They sort below the feed's posts. */
export function seedTasks(store: Store): void {
  const room = found(
    store.rooms.find(({ name }) => name.startsWith('Working group')),
    'Room',
  );
  // Shared by the folder and its posts, so that both have the same room and form.
  const place = { roomId: room.id, formId: FORMS.singleTask };
  const folder = store.folders.add({ ...place, name: 'Chores', subscriberIds: new Set() });
  for (const [index, [title, who, due, priority, done]] of CHORES.entries()) {
    // The first chore is 200 days old and the seventh 194, so they keep the order of the list.
    const daysAgo = 200 - index;
    // The keys are the names of the form's fields, and each is repeated inside its entry below.
    // Several assignees become one text: "niall oleksandr" turns into two "users-" ids with a
    // comma between them.
    const values = {
      text: '<p>As agreed at our first meeting.</p>',
      due_date: dayAt(due, 12),
      assigned_to: who.replace(/\w+/g, (name) => `users-${idOf(name)}`).replaceAll(' ', ','),
      priority,
      done,
    };
    store.posts.add(
      newPost({
        ...place,
        folderId: folder.id,
        authorId: idOf('marisol'),
        title,
        form: Object.fromEntries(
          Object.entries(values).map(([name, value]) => [name, { name, value }]),
        ),
        status: 'published',
        publishedAs: -daysAgo,
        createdTimestamp: secondsNow() - daysAgo * DAY,
      }),
    );
  }
}
