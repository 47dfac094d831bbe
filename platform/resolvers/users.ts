import type { Context } from '../context';
import { found } from '../guards';
import { memberEntity } from '../search/entities';
import { joinedEmails, type Member, shownTo } from '../store/members';
import { showsInHomefeed, visibleRoomIds } from '../store/rooms';
import type { Resolvers } from './types';

const WHOLE_NUMBER = /^\d+$/;

export const users: Resolvers = {
  Query: {
    getMySettings: (_: unknown, __: object, { member }: Context) => member,

    getMemberProfile: (_: unknown, { userId }: { userId: number }, { store }: Context) =>
      found(store.members.get(userId), 'Member'),

    getUserAuthType: (_: unknown, { userId }: { userId: number }, { store }: Context) =>
      found(store.members.get(userId), 'Member').authType,

    getUsersInfoByIds: (_: unknown, { userIds }: { userIds: string }, { store }: Context) => {
      const ids = userIds
        .split(',')
        .filter((id) => WHOLE_NUMBER.test(id))
        .map(Number);
      return store.members.pick(ids).map(memberEntity);
    },
  },

  User: {
    email: (user: Member, _: object, { member }: Context) =>
      joinedEmails({ ...user, emails: shownTo(member, user, user.emails) }),
    emails: (user: Member, _: object, { member }: Context) => shownTo(member, user, user.emails),
    badges: (user: Member, _: object, { member }: Context) => shownTo(member, user, user.badges),
    localAuth: ({ authType }: Member) => authType === 'local',
    form: (_: Member, __: object, { store }: Context) =>
      store.forms.get(Number(store.organisation.settings.profile_form_id)),
    groups: ({ groupIds }: Member, _: object, { store }: Context) => store.groups.pick(groupIds),
    subscribed: ({ id }: Member, _: object, { member }: Context) =>
      member.followedMemberIds.includes(id),
    roomsIdsAdminOf: ({ id }: Member, _: object, { store, member }: Context) =>
      visibleRoomIds(store, member, ({ ownerIds }) => ownerIds.has(id)),
    homefeedRoomIds: (user: Member, _: object, { store, member }: Context) =>
      visibleRoomIds(store, member, (room) => showsInHomefeed(room, user)),
  },
};
