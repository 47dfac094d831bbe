/*
 * Fills the first room's archive with twenty past notices, one every four and a half days, along
 * with the views and comments they received. Each notice goes through the same steps in order: its
 * PDF if it names one, the post, views by a random share of the readers, and last a comment whose
 * author is taken from those views. All notices draw from one number sequence, and members listed
 * as absent get no views. The room, its folder and the members have to be seeded beforehand.
 */
import { DAY, secondsNow } from '../clock';
import type { Store } from '../store';
import { newPost } from '../store/posts';
import { addFile } from './attachments';
import { storedHTML } from './feed/markup';
import { numbers } from './numbers';
import { idOf } from './rooms';

/**
 * With twenty notices, the oldest is 3 + 19 * 4.5 = 88.5 days old.
 */
const DAYS_APART = 4.5;
/**
 * Views are dated up to three days after their notice, so a smaller number here could put some of
 * them in the future.
 */
const NEWEST_DAYS_AGO = 3;
/** On the road or on nights: the first three follow the room by email, the others not at all. */
const ABSENT = ['mateus', 'tevita', 'ousmane', 'bo', 'jacek', 'callum', 'appsupport'].map(idOf);

/** Newest first. */
const NOTICES: [title: string, text: string, file?: string, comment?: string][] = [
  ['The yard is being resurfaced', 'Please park by the boathouse until Friday.'],
  ['Flu jabs: the sign-up sheet', 'The nurse comes on two mornings.', 'Flu jab slots'],
  ['Power cut on Tuesday morning', 'From six to eight.', undefined, 'The generator is ready.'],
  ['Canteen menu for the month', 'Soup is back on Mondays.', 'Canteen menu', 'At last!'],
  ['A new keypad at the side door', 'Your team lead has the code.'],
  ['Stocktaking: who counts what', 'We close at noon that day.', 'Stocktaking plan'],
  ['A silver medal for our heather honey', 'Out of ninety entries.', undefined, 'Well deserved.'],
  ['The lane is closed for two days', 'Follow the signs past the church.', 'Diversion map'],
  ['Staff survey: the results', 'Thirty-five of you took part.', 'Survey results', 'Thank you.'],
  ['Lost property goes to charity', 'Last call for eleven umbrellas.'],
  ['New bus times from Monday', 'The first one now leaves at 5:50.', 'Bus timetable'],
  ['A school class visits on Thursday', 'Expect questions.', undefined, 'I can show them round.'],
  ['Work jackets: order your size', 'Samples hang in the canteen.', 'Size chart'],
  ['Window cleaners are coming', 'Please clear the sills.'],
  ['The quarter in numbers', 'Better than we had planned.', 'Quarterly figures', 'Good to see.'],
  ['Recycling: which bin takes what', 'There is a fourth bin now.', 'Recycling guide'],
  ['Bicycle shed: keys are in', 'Ask at reception.', undefined, 'Is there room for a trailer?'],
  ['The phones are down for an hour', 'On Wednesday after closing.'],
  ['Blood donation van in the yard', 'No appointment needed.'],
  ['Holiday planner for next year', 'Wishes are due by the end of the month.', 'Holiday planner'],
];

/**
 * Three months of archived notices in the first room, which give its analytics a past without
 * showing in any feed or unread count.
 */
export function seedPastNews(store: Store): void {
  const room = store.rooms.get(1);
  const folder = store.folders.find(({ roomId }) => roomId === room?.id);
  if (!room || !folder) throw new Error('The news room is missing');
  // The order of ABSENT matters: mateus, tevita and ousmane come first, so these three become
  // subscribers.
  for (const id of ABSENT.slice(0, 3)) folder.subscriberIds.add(id);
  const readers = [...room.memberIds].filter((id) => !ABSENT.includes(id));
  const authorId = idOf('thandi');
  const next = numbers(NOTICES.length);

  NOTICES.forEach(([title, text, file, comment], index) => {
    // Index 0 is 3 days old, index 1 is 7.5 and index 2 is 12.
    const at = secondsNow() - (NEWEST_DAYS_AGO + index * DAYS_APART) * DAY;
    const attachmentIds = file
      ? [addFile(store, { name: `${file}.pdf`, heading: file, lines: [text] })]
      : [];
    // addFile is not told who the author is, so ownership is set separately.
    for (const attachment of store.attachments.pick(attachmentIds)) attachment.ownerId = authorId;
    const post = store.posts.add(
      newPost({
        roomId: room.id,
        folderId: folder.id,
        formId: folder.formId,
        authorId,
        title,
        form: { text: { name: 'text', value: storedHTML(text) } },
        attachmentIds,
        status: 'published',
        archived: true,
        // Sorts below every other post, newest first.
        publishedAs: -index,
        createdTimestamp: at,
      }),
    );
    // For draws between 0 and 1, each reader has a chance of 35 to 95 percent of having seen this
    // notice.
    const reach = 0.35 + next() * 0.6;
    // Squaring the draw crowds the views near the time of posting: 0.5 becomes 0.25, which is 18
    // hours instead of a day and a half.
    for (const id of readers) {
      if (next() < reach) store.views.set(post.id, id, at + Math.floor(next() ** 2 * 3 * DAY));
    }
    // The position rotates with the index, so index 8 takes the fourth view. The comment carries
    // that view's time, so nobody comments before reading. If there are too few views, the author
    // comments at the time of posting.
    const [commenterId = authorId, readAt = at] = store.views.of(post.id)[index % 5] ?? [];
    // This leaves the callback for one notice, so anything that every notice needs has to come
    // before it.
    if (!comment) return;
    store.comments.add({
      postId: post.id,
      parentId: 0,
      authorId: commenterId,
      body: storedHTML(comment),
      attachmentIds: [],
      createdTimestamp: readAt,
      editedTimestamp: null,
      draft: false,
      deleted: false,
    });
  });
}
