import type { Store } from '../store';
import type { Member } from '../store/members';

const PEOPLE: [string, string, Partial<Member>?][] = [
  ['Ada', 'Okonkwo-Lindqvist', { adminLevel: 'super' }],
  ['Tomasz', 'Bielak', { adminLevel: 'app' }],
  ['Marisol', 'Ibarra', { adminLevel: 'team' }],
  ['Jun', 'Hoshino', {}],
];

export function seedMembers(store: Store): void {
  for (const [firstName, lastName, rest] of PEOPLE) {
    const username = firstName.toLowerCase();
    const { id } = store.members.add({
      username,
      password: username,
      authType: 'local',
      alias: username,
      firstName,
      lastName,
      displayName: `${firstName} ${lastName}`,
      adminLevel: 'none',
      external: false,
      disabled: false,
      syncUser: false,
      avatarSrc: null,
      backgroundUrl: null,
      emails: [],
      groupIds: [],
      badges: [],
      customFormFields: {},
      language: null,
      followedMemberIds: [],
      managedMemberIds: [],
      ...rest,
    });
    void id;
  }
}
