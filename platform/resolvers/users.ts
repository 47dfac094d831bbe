/*
 * Looks up members and resolves the fields of a user that are not plain stored values. Many of
 * these depend on two people, the user being shown and the signed-in member who is reading, and
 * the helpers receive both.
 */
import { foundMember } from '../guards';
import { readableProfileValues } from '../profileFields';
import { memberEntity } from '../search/entities';
import { emailsShownTo, joinedEmails, shownTo } from '../store/members';
import { showsInHomefeed, visibleRoomIds } from '../store/rooms';
import type { Resolvers } from './types';

/**
 * Needs at least one digit and nothing else, so signs, decimals, spaces and blank parts fail.
 */
const WHOLE_NUMBER = /^\d+$/;

export const users: Resolvers = {
  Query: {
    getMySettings: (_, __, { member }) => member,

    getMemberProfile: (_, { userId }, { store }) => foundMember(store, userId),

    getUserAuthType: (_, { userId }, { store }) => foundMember(store, userId).authType,

    getUsersInfoByIds: (_, { userIds }, { store, member }) => {
      // Parts that are not whole numbers are dropped without an error: '12,x,7' asks for 12 and 7.
      // A space after a comma drops that id too.
      const ids = userIds
        .split(',')
        .filter((id) => WHOLE_NUMBER.test(id))
        .map(Number);
      return store.members.pick(ids).map((user) => memberEntity(user, member));
    },
  },

  User: {
    email: (user, _, { member }) => joinedEmails(member, user),
    emails: (user, _, { member }) => emailsShownTo(member, user),
    badges: (user, _, { member }) => shownTo(member, user, user.badges),
    customFormFields: (user, _, { store, member }) => readableProfileValues(store, member, user),
    localAuth: ({ authType }) => authType === 'local',
    status: ({ disabled }) => (disabled ? 'disabled' : 'active'),
    form: (_, __, { store }) =>
      store.forms.get(Number(store.organisation.settings.profile_form_id)),
    groups: ({ groupIds }, _, { store }) => store.groups.pick(groupIds),
    subscribed: ({ id }, _, { member }) => member.followedMemberIds.includes(id),
    // The rooms are those the shown user owns, but visibility is judged for the reader, so two
    // readers can get different lists for one user.
    roomsIdsAdminOf: ({ id }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ ownerIds }) => ownerIds.has(id)),
    homefeedRoomIds: (user, _, { store, member }) =>
      visibleRoomIds(store, member, (room) => showsInHomefeed(room, user)),
  },
};
