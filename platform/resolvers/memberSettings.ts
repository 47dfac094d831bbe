/*
 * Reads and changes a member's stored preferences and returns them in one of two shapes, client
 * settings or notification settings. Mutations built by the shared helper look up the choices,
 * modify that object in place and turn the same object into the response, so no separate save step
 * follows. The access check is part of the lookup and therefore runs before anything changes.
 * Resetting tutorials uses a different account check, and accepting the terms takes no user id
 * because it concerns the caller alone.
 */
import type { Context } from '../context';
import type { NotificationSettingName } from '../generated/resolvers';
import { editableMember, found } from '../guards';
import { ownOrAdministeredAccount } from '../members/accountAccess';
import { type Choices, choicesOf } from '../store/choices';
import type { Resolvers } from './types';

/** Every tutorial that clients have. */
const TUTORIALS = ['main'] as const;

interface ForMember {
  userId: number;
}

/** A member's preferences. Only that member and administrators have access. */
const choicesFor = (context: Context, userId: number) =>
  choicesOf(context.store, editableMember(context, userId).id);

/**
 * The set of seen tutorials becomes a list with one flag per entry of TUTORIALS: once 'main' is in
 * the set, the result is [{ type: 'main', value: true }]. A stored type outside TUTORIALS would
 * not show up here.
 */
const clientSettings = (id: number, choices: Choices) => ({
  id,
  tutorials: {},
  rooms: {},
  homefeedList: choices.homefeedList,
  termsAndConditionsAccepted: choices.termsAccepted,
  redesignTutorials: TUTORIALS.map((type) => ({ type, value: choices.seenTutorials.has(type) })),
});

/**
 * Each key of topics becomes one list entry, with the key as its name and the channels spread
 * beside it. The cast is unchecked, so the keys of topics have to match the setting names in the
 * schema.
 */
const notificationSettings = (id: number, choices: Choices) => ({
  id,
  globalEmail: choices.notified.email,
  globalPush: choices.notified.push,
  detailSettings: Object.entries(choices.topics).map(([name, channels]) => ({
    name: name as NotificationSettingName,
    ...channels,
  })),
  chatInactiveTimeMinutes: choices.chatInactiveMinutes,
});

/** Builds a mutation that changes a member's preferences and returns the updated settings. */
const change =
  <Input extends ForMember, Settings>(
    settingsOf: (id: number, choices: Choices) => Settings,
    apply: (choices: Choices, input: Input) => void,
  ) =>
  (_: unknown, { input }: { input: Input }, context: Context) => {
    // This lookup carries the permission check, so it has to stay ahead of apply, which writes
    // straight to the stored choices.
    const choices = choicesFor(context, input.userId);
    apply(choices, input);
    return settingsOf(input.userId, choices);
  };

export const memberSettings: Resolvers = {
  Query: {
    getUserClientSettings: (_, { userId }, context) => {
      // A null or missing user id means the caller, who then passes through the same access check
      // as for an explicit id.
      const id = userId ?? context.member.id;
      return clientSettings(id, choicesFor(context, id));
    },

    getUserNotificationSettings: (_, { userId }, context) =>
      notificationSettings(userId, choicesFor(context, userId)),

    getManagers: (_, __, { store, member }) =>
      store.members.pick(member.managedMemberIds).filter(({ disabled }) => !disabled),
  },

  Mutation: {
    setUserClientHomefeedSettings: change(clientSettings, (choices, { homefeedList }) => {
      choices.homefeedList = homefeedList;
    }),

    setUserClientTutorialSettings: change(clientSettings, (choices, { type }) => {
      choices.seenTutorials.add(type);
    }),

    resetClientTutorials: (_, { userId }, context) => {
      const choices = choicesOf(context.store, ownOrAdministeredAccount(context, userId).id);
      choices.seenTutorials.clear();
      return clientSettings(userId, choices);
    },

    acceptTermsAndConditions: (_, __, { store, member }) => {
      const choices = choicesOf(store, member.id);
      choices.termsAccepted = true;
      return clientSettings(member.id, choices);
    },

    setUserNotificationSetting: change(notificationSettings, ({ notified, topics }, input) => {
      // The name 'global' stands for the general switches in notified, and other names select a
      // topic. With 'global', 'email' and false, notified.email becomes false. A name without
      // stored channels ends in an error instead of creating a topic.
      const channels = input.settingName === 'global' ? notified : topics[input.settingName];
      found(channels, 'Notification topic')[input.settingType] = input.active;
    }),

    setUserChatInactiveTimeMinutes: change(notificationSettings, (choices, { minutes }) => {
      choices.chatInactiveMinutes = minutes;
    }),
  },
};
