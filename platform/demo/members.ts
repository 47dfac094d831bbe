/*
 * Builds member records and adds them to the store. Both seeds go through `memberOf`, one with the
 * entries of `PEOPLE` and the other with generated tea pickers. The id decides much of the result,
 * such as the phone number, the staff number and whether there is a second address. Groups have to
 * exist first, because a member's group ids are looked up by place.
 */
import type { Store } from '../store';
import { storeFile } from '../store/files';
import type { Email, Member } from '../store/members';
import { groupIdsOf } from './groups';
import { PEOPLE, type Person } from './people';
import { portrait } from './portrait';

const DOMAIN = 'tarn-thistle.example';

/** Creates a member for each entry in `PEOPLE`. */
export function seedMembers(store: Store): void {
  PEOPLE.forEach((person, index) => {
    // The id is the position in `PEOPLE`, counted from 1. Moving an entry therefore changes its
    // id, and with it the details that are kept by id below.
    store.members.add(memberOf(store, person, index + 1));
  });
}

/** Adds a large team to a manager, for tests. */
export function seedReports(store: Store, manager: Member, count: number): void {
  // Continues after the existing members, which relies on their ids running from 1 without gaps.
  const first = store.members.all().length + 1;
  for (let id = first; id < first + count; id++) {
    const person = {
      firstName: 'Picker',
      lastName: `${id}`,
      username: `picker${id}`,
      job: 'Tea picker',
      place: 'Upper gardens',
    };
    // The member is added first, and the id that comes back is then linked to the manager.
    store.reportsTo.set(store.members.add(memberOf(store, person, id)).id, manager.id);
  }
}

/**
 * The username doubles as the password, unless `more` names another way to log in. `more` is
 * spread last, so whatever it contains replaces the defaults above it.
 */
export function memberOf(store: Store, person: Person, id: number): Member {
  const { firstName, lastName, username, place, look, more } = person;
  return {
    id,
    username,
    password: more?.authType ? undefined : username,
    authType: 'local',
    alias: username,
    firstName,
    lastName,
    displayName: `${firstName} ${lastName}`.trim(),
    adminLevel: 'none',
    external: false,
    disabled: false,
    syncUser: false,
    avatarSrc: look
      ? storeFile(store, `members/${username}.svg`, portrait(look, id), 'image/svg+xml')
      : null,
    backgroundUrl: null,
    emails: emailsOf(username, id),
    groupIds: groupIdsOf(store, place),
    badges: [],
    customFormFields: profileOf(person, id),
    replacedValues: new Map(),
    language: null,
    followedMemberIds: [],
    managedMemberIds: [],
    ...more,
  };
}

const EVERY_SECOND_ADDRESS = 5;

/** Everybody has a work email; some also have an unconfirmed private one. */
function emailsOf(username: string, id: number): Email[] {
  const own = { address: `${username}@${DOMAIN}`, valid: true, primary: true, showInProfile: true };
  const other = {
    address: `${username}@post.example`,
    valid: false,
    primary: false,
    showInProfile: false,
  };
  // A remainder of 0 gives both addresses: member 10 has two, member 11 only the work one.
  const emails = id % EVERY_SECOND_ADDRESS ? [own] : [own, other];
  // Member 10 gets the email ids 100 and 101. These stay unique as long as nobody has more than
  // ten addresses.
  return emails.map((email, index) => ({ id: id * 10 + index, ...email }));
}

/**
 * In seconds, whereas `Date.parse` gives milliseconds. Noon in UTC falls on the same calendar day
 * from twelve hours behind to eleven ahead.
 */
const noonOn = (day: string) => Date.parse(`${day}T12:00:00Z`) / 1000;

/** By member id. */
const MORE_DETAILS: Record<number, object> = {
  1: { my_office: 'Main house', started: noonOn('2011-04-04'), mentor: true },
  4: {
    mobile_number: '+44 77 0090 0104',
    biography: '<p>I came for one summer at the furnace and <strong>never left</strong>.</p>',
    my_office: 'Workshop',
    started: noonOn('2019-06-17'),
    stand_in: [{ user_id: 1, alias: 'ada' }],
  },
};

function profileOf({ job, place, more }: Person, id: number): Member['customFormFields'] {
  // Later entries replace earlier ones of the same name. Spreading `false` or `undefined` adds
  // nothing, so the conditional parts leave no empty fields behind.
  const values = {
    job_title: job,
    location: place,
    phone: `+44 1539 496 ${String(id).padStart(3, '0')}`,
    ...(id === 1 && {
      about: `Ask me about the new greenhouse: https://${DOMAIN}/greenhouse or our year in pictures, https://${DOMAIN}/year`,
    }),
    staff_number: `T-${1000 + id}`,
    ...MORE_DETAILS[id],
    ...(more?.external && { external_user: 'External member' }),
  };
  // Repeats each key inside its value: `location` becomes an object with the name `location` and
  // the place as its value.
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { name, value }]));
}
