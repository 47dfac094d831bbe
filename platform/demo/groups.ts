/*
 * Fills a store with groups and ties members and rooms to them. Groups are created through
 * addGroup, and seedRoomGroups and seedOtherGroups then push the new ids into members' groupIds,
 * while groups with attribute rules go to applyRules instead. Those two functions look up members,
 * rooms, posts and directory syncs, so these must be stored before them. groupIdsOf matches by
 * name and returns no ids until seedGroups has run.
 */
import { applyRules } from '../groups/attributeRules';
import type { Store } from '../store';
import type { Group } from '../store/groups';
import { STAFF_BASE } from './outsideDirectories';
import { PLACES } from './people';

const COLOURS = ['#0B6E75', '#6A7B3A', '#B5532A', '#8A4766', '#4B5A8C', '#C28A2B'];
const EVERYBODY = 'All members';

/**
 * The spread comes last so that a caller's values replace the defaults. The colour index is the
 * number of groups already stored: with 7 stored, 7 % 6 picks COLOURS[1].
 */
const addGroup = (store: Store, group: Pick<Group, 'name' | 'type'> & Partial<Group>) =>
  store.groups.add({
    description: '',
    backgroundColor: COLOURS[store.groups.all().length % COLOURS.length] ?? '',
    status: 'active',
    roomRoles: new Map(),
    ...group,
  });

/** One group for everybody and one for each place of work. */
export function seedGroups(store: Store): void {
  addGroup(store, {
    name: EVERYBODY,
    description: 'Everybody at Tarn & Thistle',
    backgroundColor: '#575878',
    type: 'system',
  });
  for (const name of PLACES) {
    addGroup(store, { name, description: `Everybody who works at: ${name}`, type: 'local' });
  }
}

export function groupIdsOf(store: Store, place: string): number[] {
  return store.groups
    .filter(({ name }) => name === EVERYBODY || name === place)
    .map(({ id }) => id);
}

/** Links groups to rooms in which their members already have that role. */
export function seedRoomGroups(store: Store): void {
  const leads = addGroup(store, {
    name: 'Route planners',
    description: 'They decide which van goes where',
    type: 'local',
  });
  for (const { username, groupIds } of store.members.all()) {
    if (username === 'fatou' || username === 'samuel') groupIds.push(leads.id);
  }

  const links = [
    [EVERYBODY, 'Lakeside news', 'member'],
    ['Glassworks', 'Glassworks', 'member'],
    ['Dispatch', 'Dispatch', 'member'],
    [leads.name, 'Dispatch', 'owner'],
  ] as const;
  for (const [groupName, roomName, role] of links) {
    const room = store.rooms.find(({ name }) => name === roomName);
    // A link is skipped when its room or group does not exist. Roles are keyed by room id, so a
    // second link between the same group and room would replace the first.
    if (room) store.groups.find(({ name }) => name === groupName)?.roomRoles.set(room.id, role);
  }
}

const CLUBS = `Allotments, Bicycle repair, Board games, Bread bakers, Choir, Cold water swimmers,
  Crosswords, Dog walkers, Film evenings, Fire wardens, Football on Thursdays, Knitting, Lift sharing,
  Lunchtime walks, Night sky, Poetry, Potters, Runners, Theatre trips, Trade fair crew, Works council`;

/** Clubs that fill a second page, and groups that follow the staff directory or members' profiles. */
export function seedOtherGroups(store: Store): void {
  CLUBS.split(/,\s+/).forEach((name, index, { length }) => {
    const { id } = addGroup(store, { name, type: 'local' });
    for (const member of store.members.all()) {
      // With 21 clubs, ids up to 21 join none and each higher id joins exactly one: 22 % 21 is 1,
      // the second club, and 42 % 21 is 0, the first.
      if (member.id > length && member.id % length === index) member.groupIds.push(id);
    }
  });

  const sync = store.directorySyncs.find(({ name }) => name === 'Staff directory');
  const office = addGroup(store, {
    name: 'Office staff',
    type: 'sync',
    syncSetting: {
      syncSettingId: sync?.id ?? 0,
      groupDN: `ou=office,${STAFF_BASE}`,
      isOUGroup: true,
    },
  });
  for (const { syncUser, groupIds } of store.members.all()) if (syncUser) groupIds.push(office.id);

  const course = store.rooms.find(({ name }) => name === 'New here? Start here');
  const tasting = store.posts.find(({ title }) => title.startsWith('Blind tasting'));
  const selections = [
    ['Glassblowers', [['job_title', 'glassblower']]],
    [
      'Trained for the shops',
      [
        ['job_title', 'shop'],
        ['training', `${course?.id}`],
      ],
    ],
    ['Blind tasters', [['event', `${tasting?.id}`]]],
  ] as const;
  for (const [name, rules] of selections) {
    // Each pair becomes a name with a list of one value: job_title and shop give { name:
    // 'job_title', value: ['shop'] }.
    const userAttributes = rules.map(([name, value]) => ({ name, value: [value] }));
    applyRules(store, addGroup(store, { name, type: 'userAttributes', userAttributes }));
  }
}
