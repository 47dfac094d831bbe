import type { Store } from '../store';
import type { SvgIcon } from '../store/badges';
import { DEFAULT_OPTIONS, newRoom, type RoomOptions } from '../store/rooms';
import { FORMS, type FormName } from './forms';
import { PEOPLE, PLACES } from './people';

const EVERYBODY = 'everybody';

/** Folders by name, each with the form of its posts. */
type Folders = Record<string, FormName>;

type Row = [
  name: string,
  icon: string,
  colour: string,
  /** Everybody, whole places of work, or user names. */
  members: string,
  /** User names. */
  owners: string,
  folders: Folders,
  description: string,
  more?: Partial<RoomOptions> & { isPrivate?: boolean },
];

export const WEATHER_ROOM = 'Weather station logbook';

/** In the order of their ids; new rooms go to the end. */
const ROWS: Row[] = [
  [
    'Lakeside news',
    'faBullhorn',
    '#0B6E75',
    EVERYBODY,
    'thandi ada',
    { Announcements: 'discussion', 'In the press': 'discussion' },
    'What everybody should know, from the people who know it first.',
    { doNotHideFromHomefeed: true, doNotAllowLeaving: true, onlyOwnersPost: true },
  ],
  [
    'Upper gardens',
    'faSeedling',
    '#4E7A2E',
    'Upper gardens,ada minseo jun yael siobhan etienne oleksandr xuemei',
    'marisol niall',
    { 'Daily notes': 'discussion', Jobs: 'task' },
    'Beds, terraces, weather and whoever left the gate open.',
  ],
  [
    'Glassworks',
    'faFire',
    '#B5532A',
    'Glassworks,ada noor minseo siobhan priya hanna ingrid',
    'kwabena',
    { 'Shift notes': 'discussion', Jobs: 'task', 'On film': 'video' },
    'Furnace, kilns, shapes and colours.',
  ],
  [
    'Town shop',
    'faStore',
    '#8A4766',
    'Town shop,ada yael tomasz vikram lucia',
    'siobhan',
    { Counter: 'discussion', Jobs: 'task' },
    'Everything behind the green door on Mill Lane.',
  ],
  [
    'Harbour shop',
    'faAnchor',
    '#4B5A8C',
    'Harbour shop,ada yael siobhan kwabena',
    'aroha',
    { Counter: 'discussion', Jobs: 'task' },
    'Ferry times, scones and the occasional seal.',
  ],
  [
    'Dispatch',
    'faTruck',
    '#C28A2B',
    'Dispatch,ada yael hanna',
    'fatou samuel',
    { 'Shift notes': 'discussion', Routes: 'discussion', Jobs: 'task' },
    'From the shelf to the road.',
  ],
  [
    'Kitchen table',
    'faMugHot',
    '#A14E24',
    EVERYBODY,
    'priya',
    { 'This and that': 'discussion', Recipes: 'recipe' },
    'Nothing here is urgent. Most of it is edible.',
  ],
  [
    'Lend, swap and sell',
    'faRightLeft',
    '#6A7B3A',
    EVERYBODY,
    'siobhan',
    { 'On offer': 'discussion', Wanted: 'discussion' },
    'Ladders, bicycles, half a beehive.',
    { hidePostsFromHomefeed: true },
  ],
  [
    'Events & outings',
    'faCalendarDays',
    '#C65D2E',
    EVERYBODY,
    'thandi aroha',
    { Calendar: 'event', Afterwards: 'discussion' },
    'Come along. Bring a coat.',
  ],
  [
    'Health & safety',
    'faHelmetSafety',
    '#B3261E',
    EVERYBODY,
    'lucia',
    { Rules: 'policy', Reports: 'discussion' },
    'How we all get home in one piece.',
    { doNotHideFromHomefeed: true, onlyOwnersPost: true },
  ],
  [
    'People & pay',
    'faUsers',
    '#575878',
    EVERYBODY,
    'priya ibrahim',
    { 'Good to know': 'discussion', Agreements: 'policy' },
    'Leave, pay, pensions, and whom to ask.',
    { onlyOwnersPost: true },
  ],
  [
    'The tea school',
    'faGraduationCap',
    '#0B6E75',
    EVERYBODY,
    'layla xuemei',
    { Courses: 'training', 'Tasting notes': 'discussion' },
    'Learn to taste, brew and tell a story about it.',
  ],
  [
    'IT help',
    'faHeadset',
    '#37474F',
    EVERYBODY,
    'tomasz',
    { Tickets: 'helpDesk', 'How to': 'discussion' },
    'Have you tried the other socket?',
    { requestRoom: true, hidePostsFromHomefeed: true },
  ],
  [
    'Ideas',
    'faLightbulb',
    '#C28A2B',
    EVERYBODY,
    'ada',
    { Box: 'discussion' },
    'Half-baked is welcome.',
    { wiki: true },
  ],
  [
    'Pictures of the week',
    'faCamera',
    '#1E9AA3',
    EVERYBODY,
    'minseo',
    { Pictures: 'discussion' },
    'Min-seo picks, everybody sends.',
  ],
  [
    'Web shop',
    'faCartShopping',
    '#8A4766',
    'yael lerato minseo noor hanna ada thandi tomasz fatou',
    'yael',
    { Releases: 'discussion', Jobs: 'task' },
    'Pictures, prices and parcels.',
  ],
  [
    'Bees',
    'faHexagonNodes',
    '#C28A2B',
    'dmitri eilidh marisol niall arvid ada minseo jun siobhan',
    'dmitri eilidh',
    { Diary: 'discussion', 'On film': 'video' },
    'Nine hives, two keepers, no regrets.',
  ],
  [
    'New here? Start here',
    'faHandshake',
    '#4E7A2E',
    EVERYBODY,
    'priya thandi',
    { Welcome: 'discussion', 'First steps': 'training' },
    'Your first weeks, without the guessing.',
    { sortAlpha: 'titleAlphaAsc' },
  ],
  [
    'Working group for the greenhouse heating, the rainwater tanks and the wall below the lower terrace',
    'faPeopleGroup',
    '#6A7B3A',
    'marisol niall ada oleksandr ingrid lucia wulandari jun',
    'marisol',
    { Minutes: 'discussion', Jobs: 'task' },
    'It grew while we were talking about it.',
  ],
  [
    'Lebensmittelsicherheitsbeauftragtentreffen',
    'faFlaskVial',
    '#4B5A8C',
    'maxi hanna greta layla ada jun',
    'maxi',
    { Protokolle: 'discussion', Regeln: 'policy' },
    'Der Name war schon da, als wir kamen.',
  ],
  [
    'R&D <winter blends>',
    'faFlask',
    '#8A4766',
    'layla xuemei marisol noor ada wulandari jun',
    'layla',
    { Trials: 'recipe', Talk: 'discussion' },
    'Not a word outside until November.',
    { isPrivate: true },
  ],
  [
    'Management round',
    'faLandmark',
    '#575878',
    'ada tomasz priya marisol thandi ingrid kwabena',
    'ada',
    { Minutes: 'discussion', Decisions: 'discussion' },
    'Mondays, nine sharp, bring figures.',
    { isPrivate: true },
  ],
  [
    '茶 · Buying trips',
    'faMountainSun',
    '#4E7A2E',
    'xuemei layla ada hanna minseo jun',
    'xuemei',
    { 'From the road': 'discussion' },
    '雪梅 writes home.',
  ],
  [
    'أخبار المتذوّقين',
    'faMugSaucer',
    '#0B6E75',
    'layla ibrahim xuemei ada jun',
    'layla',
    { ملاحظات: 'discussion' },
    'Tasting notes in Arabic, with a pot on the table.',
  ],
  [
    WEATHER_ROOM,
    'faCloudSunRain',
    '#37474F',
    EVERYBODY,
    'niall oleksandr',
    { Readings: 'discussion' },
    'Three readings a day since the station went up beside the tarn.',
    { hidePostsFromHomefeed: true, prohibitComments: true },
  ],
];

/** Rooms with their folders, members and owners. */
export function seedRooms(store: Store): void {
  for (const row of ROWS) seedRoom(store, row);
}

export const roomIcon = (name: string, backgroundColor: string): SvgIcon => ({
  name,
  color: '#FFFFFF',
  secondaryColor: null,
  backgroundColor,
  spin: false,
  type: 'solid',
});

function seedRoom(store: Store, row: Row): void {
  const [name, icon, colour, members, owners, folders, description, more] = row;
  const { isPrivate = false, ...options } = more ?? {};
  const ownerIds = new Set(owners.split(' ').map(idOf));
  const room = store.rooms.add(
    newRoom({
      name,
      description,
      isPrivate,
      svgIcon: roomIcon(icon, colour),
      options: { ...DEFAULT_OPTIONS, ...options },
      memberIds: new Set([...membersOf(members), ...ownerIds]),
      ownerIds,
      subscriberIds: new Set(ownerIds),
    }),
  );
  for (const [folder, form] of Object.entries(folders)) {
    store.folders.add({
      roomId: room.id,
      name: folder,
      formId: FORMS[form],
      subscriberIds: new Set(),
    });
  }
}

/** The id of somebody by user name. */
export function idOf(username: string): number {
  const index = PEOPLE.findIndex((person) => person.username === username);
  if (index < 0) throw new Error(`Nobody is called ${username}`);
  return index + 1;
}

function membersOf(members: string): number[] {
  const places = members.split(',').filter((name) => PLACES.includes(name));
  const names = members.split(/[ ,]/);
  return PEOPLE.flatMap(({ username, place }, index) =>
    members === EVERYBODY || places.includes(place) || names.includes(username) ? [index + 1] : [],
  );
}
