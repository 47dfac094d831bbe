/*
 * Fills the help desk with past tickets, each with a first reply from its assignee. The existing
 * help desk folder serves for faults, and a second one is added beside it for access requests. All
 * times are counted back from now, and the steps after a ticket's creation grow with its place in
 * the list, so that they vary without chance.
 */
import { DAY, HOUR, secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { newPost } from '../store/posts';
import { FORMS } from './forms';
import { idOf } from './rooms';

/**
 * These texts are stored as the answers themselves, not as keys.
 */
const [LOW, SOON, TODAY] = ['When you have time', 'This week', 'Today'];
/**
 * Besides being an answer, this subject decides which folder a ticket goes to.
 */
const ACCESS = 'Accounts';

type Ticket = [
  daysAgo: number,
  by: string,
  title: string,
  status: string,
  urgency: string,
  about: string,
  assignee: string,
];

const TICKETS: Ticket[] = [
  [
    4,
    'fatou',
    'The label printer skips every ninth parcel',
    'In progress',
    TODAY,
    'Printers',
    'tomasz',
  ],
  [5, 'aroha', 'A login for our Saturday help', 'Waiting', SOON, ACCESS, 'ada'],
  [6, 'niall', 'No signal behind the rainwater tanks', 'Closed', LOW, 'Network', 'tomasz'],
  [
    9,
    'siobhan',
    'The card reader wants an update at noon, daily',
    'Waiting',
    SOON,
    'Tills%2C%20scanners',
    'tomasz',
  ],
  [12, 'layla', 'Tea in the keyboard, second infusion', 'Closed', TODAY, 'Computers', 'yael'],
  [16, 'kwabena', 'The kiln log opens read-only', 'In progress', SOON, ACCESS, 'yael'],
  [
    21,
    'samuel',
    'The route planner sends the van across the tarn',
    'Closed',
    TODAY,
    'Computers',
    'tomasz',
  ],
  [27, 'priya', 'Locked out after the holidays', 'Closed', TODAY, ACCESS, 'ada'],
  [
    38,
    'marisol',
    'A second screen for the potting shed',
    'In progress',
    LOW,
    'Computers',
    'tomasz',
  ],
  [52, 'minseo', 'Pictures take a whole pot of tea to upload', 'Closed', SOON, 'Network', 'yael'],
  [75, 'hanna', 'The office printer only does magenta', 'Closed', LOW, 'Printers', 'tomasz'],
];

/** The help desk's history. It sorts below the feed's posts and counts as read. */
export function seedTickets(store: Store): void {
  // Looked up before the second folder is added, as both have the same form. Without a help desk
  // folder there is no room to use either.
  const faults = found(
    store.folders.find(({ formId }) => formId === FORMS.helpDesk),
    'Folder',
  );
  const { roomId, formId, subscriberIds } = faults;
  // The subscribers are copied into a new Set, so the two folders can gain or lose them
  // independently.
  const access = store.folders.add({
    roomId,
    formId,
    name: 'Access requests',
    subscriberIds: new Set(subscriberIds),
  });

  // Ages rise down the list, from 4 days to 75, and publishedAs falls with them from -4 to -75.
  // The newest ticket thus has the highest value.
  TICKETS.forEach(([daysAgo, by, title, status, urgency, about, assignee], index) => {
    const createdTimestamp = secondsNow() - daysAgo * DAY;
    const values = { ticket_status: status, urgency, about, assignees: `users-${idOf(assignee)}` };
    // A closed ticket stays open 5 hours longer for each place down the list: the third closes
    // after 3 * 5 = 15 hours, the last after 55. Both are well within the ticket's age, so no
    // closing time lies ahead of now.
    const post = store.posts.add(
      newPost({
        roomId,
        folderId: (about === ACCESS ? access : faults).id,
        formId,
        authorId: idOf(by),
        title,
        form: Object.fromEntries(
          Object.entries(values).map(([name, value]) => [name, { name, value }]),
        ),
        status: 'published',
        publishedAs: -daysAgo,
        createdTimestamp,
        closedTimestamp:
          status === 'Closed' ? createdTimestamp + (index + 1) * 5 * HOUR : undefined,
      }),
    );
    // The reply comes after 34 minutes on the first ticket and 12 * 17 = 204 on the last, so it
    // precedes the closing time.
    store.comments.add({
      postId: post.id,
      parentId: 0,
      authorId: idOf(assignee),
      body: '<p>Thank you, I will have a look.</p>',
      attachmentIds: [],
      createdTimestamp: createdTimestamp + (index + 2) * 17 * 60,
      editedTimestamp: null,
      draft: false,
      deleted: false,
    });
  });
}
