/*
 * Turns the rows of TEMPLATES into the room templates of the store. Each row states just the
 * options that differ from DEFAULT_OPTIONS, and names its folders' forms by their key in FORMS,
 * which seedRoomTemplates replaces with the form's id.
 */
import type { Store } from '../store';
import { DEFAULT_OPTIONS, type RoomOptions } from '../store/rooms';
import { FORMS, type FormName } from './forms';

/**
 * The order of the elements matters, since seedRoomTemplates takes a row apart by position. In
 * folders, the key is the folder's name and the value its form.
 */
type TemplateRow = [
  /** Clients choose the template's icon by its name. */
  name: string,
  description: string,
  folders: Record<string, FormName>,
  options?: Partial<RoomOptions>,
];

const TEMPLATES: TemplateRow[] = [
  ['Discussion', 'A place to talk, with one folder for everything.', { Posts: 'discussion' }],
  [
    'Announcements',
    'Owners post, and every member is notified.',
    { News: 'discussion' },
    { onlyOwnersPost: true, subscribeAllMembers: true },
  ],
  [
    'Event Scheduling',
    'Dates that members answer to.',
    { Calendar: 'event' },
    { subscribeAllMembers: true },
  ],
  ['Task', 'Jobs with a due date, and how far each member has got.', { Jobs: 'task' }],
  [
    'Help Desk',
    'Members open tickets, and the owners are notified.',
    { Tickets: 'helpDesk' },
    { requestRoom: true, hidePostsFromHomefeed: true },
  ],
  [
    'Training',
    'Courses to complete, with their material.',
    { Courses: 'training' },
    { onlyOwnersPost: true },
  ],
  [
    'Policy',
    'Rules that members confirm they have read.',
    { Policies: 'policy' },
    { onlyOwnersPost: true, subscribeAllMembers: true },
  ],
  ['Video Library', 'Recordings and short films, all in one place.', { Videos: 'video' }],
  [
    'Document Library',
    'Guides from A to Z that every member keeps up to date.',
    { Guides: 'discussion', Templates: 'discussion' },
    { wiki: true, sortAlpha: 'titleAlphaAsc' },
  ],
];

export function seedRoomTemplates(store: Store): void {
  for (const [name, description, folders, more] of TEMPLATES) {
    // The row's options come last so that they win over the defaults; a row without any gets the
    // defaults alone. A template holds the sort order as roomSort, so sortAlpha is taken out here
    // and put back under that name: "Document Library" ends with roomSort "titleAlphaAsc" and no
    // sortAlpha.
    const { sortAlpha: roomSort, ...options } = { ...DEFAULT_OPTIONS, ...more };
    store.roomTemplates.push({
      name,
      description,
      options: { ...options, roomSort },
      folders: Object.entries(folders).map(([name, form]) => ({ name, formId: FORMS[form] })),
    });
  }
}
