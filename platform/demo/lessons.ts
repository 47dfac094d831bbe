/*
 * Publishes the lessons in the folder "First steps" and records which members have finished them.
 * Completion is kept in two places: `filesSeen` for the files of a lesson, and `answers` for the
 * post itself. The folder, its room and the room's members have to be in the store before this
 * runs, because all three are read from it.
 */
import { DAY, secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { newPost } from '../store/posts';
import { addCourse } from './attachments';
import type { CourseSeed } from './course';
import { idOf } from './rooms';

const LESSONS: [title: string, text: string, course?: CourseSeed][] = [
  ['Finding your way around', 'Six places, one lake. If your feet are wet, turn back.'],
  ['Whom to ask about what', 'Pay: Priya. Passwords: Tomasz. Biscuits: nobody admits to it.'],
  [
    'Your first pot',
    'Three questions that every customer will ask you sooner or later.',
    {
      title: 'Brewing in three questions',
      questions: [
        ['How hot for green tea?', 'Seventy degrees: the cup is just too hot to hold.'],
        ['How much leaf?', 'One spoon for each cup. The pot has had enough.'],
        ['Can it be brewed again?', 'Twice. The second is often the best.'],
      ],
    },
  ],
];

/** Members with a higher id joined lately, and have got to different lessons. */
const LAST_OLD_HAND = 24;

/** The newcomers' course. Its lessons are old, so they sort below the feed's posts. */
export function seedLessons(store: Store): void {
  const folder = found(
    store.folders.find(({ name }) => name === 'First steps'),
    'Folder',
  );
  const { memberIds } = found(store.rooms.get(folder.roomId), 'Room');
  for (const [index, [title, text, course]] of LESSONS.entries()) {
    // The lessons are a day apart, in the order of the list: 390, 389 and 388 days ago.
    const daysAgo = 390 - index;
    // A lesson without a course gets an empty list, so the loops over `material` do nothing for
    // it.
    const material = course ? [addCourse(store, course)] : [];
    for (const file of store.attachments.pick(material)) file.required = true;
    // Since `publishedAs` is the negative age, it rises from -390 to -388 and the lessons keep
    // their order among themselves too.
    const { id } = store.posts.add(
      newPost({
        roomId: folder.roomId,
        folderId: folder.id,
        formId: folder.formId,
        authorId: idOf('priya'),
        title,
        form: {
          text: { name: 'text', value: `<p>${text}</p>` },
          material: { name: 'material', value: material },
        },
        status: 'published',
        publishedAs: -daysAgo,
        createdTimestamp: secondsNow() - daysAgo * DAY,
      }),
    );
    // Ids up to 24 have done everything. Above that the remainder decides: 25 has done only the
    // first lesson, 26 the first two, 27 all three and 28 none.
    const done = [...memberIds].filter(
      (memberId) => memberId <= LAST_OLD_HAND || memberId % 4 > index,
    );
    for (const file of material) for (const memberId of done) store.filesSeen.set(file, memberId);
    // Stores the answer 1 for each member who is done; the others have no key in the map.
    store.answers.set(id, new Map(done.map((memberId) => [memberId, 1])));
  }
}
