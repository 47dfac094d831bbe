import type { Store } from './store';
import type { Member } from './store/members';

/** Adds an external member without a password, named after their only address. */
export function addMember(store: Store, address: string, details: Partial<Member> = {}): Member {
  const [name = address] = address.split('@');
  const member = store.members.add({
    username: address,
    authType: 'local',
    alias: address,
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
