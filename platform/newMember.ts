import type { Store } from './store';
import { type Member, SUPPORT_ALIAS } from './store/members';

/** A new member's tag in mentions: the name in their address, numbered if it is taken. */
function aliasFor(store: Store, name: string) {
  const taken = new Set([
    SUPPORT_ALIAS,
    ...store.members.all().map(({ alias }) => alias.toLowerCase()),
  ]);
  const base = name.replace(/[^\p{L}\p{N}._-]/gu, '');
  let alias = base;
  for (let number = 2; taken.has(alias.toLowerCase()); number++) alias = `${base}${number}`;
  return alias;
}

/** Adds an external member without a password, named after their only address. */
export function addMember(store: Store, address: string, details: Partial<Member> = {}): Member {
  const [name = address] = address.split('@');
  const member = store.members.add({
    username: address,
    authType: 'local',
    alias: aliasFor(store, name),
    firstName: name,
    lastName: '',
    displayName: name,
    adminLevel: 'none',
    external: true,
    disabled: false,
    syncUser: false,
    avatarSrc: null,
    backgroundUrl: null,
    emails: [],
    groupIds: [],
    badges: [],
    customFormFields: {},
    // These are only what the address, the newcomer or whoever invited them says.
    replacedValues: new Map([
      ['username', null],
      ['first_name', null],
      ['last_name', null],
    ]),
    language: null,
    followedMemberIds: [],
    managedMemberIds: [],
    ...details,
  });
  member.emails.push({
    id: member.id * 10,
    address,
    valid: true,
    primary: true,
    showInProfile: true,
  });
  return member;
}
