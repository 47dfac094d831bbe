import type { Context } from '../context';
import { found, requireSelfOrAdministrator } from '../guards';
import { type Channels, type Choices, choicesOf } from '../store/choices';
import type { Resolvers } from './types';

/** Every tutorial that clients have. */
const TUTORIALS = ['main'];

interface ForMember {
  userId: number;
}

/** A member's preferences. Only that member and administrators have access. */
function choicesFor(context: Context, userId: number): Choices {
  requireSelfOrAdministrator(context, userId);
  return choicesOf(context.store, found(context.store.members.get(userId), 'Member').id);
}

const clientSettings = (id: number, choices: Choices) => ({
  id,
  tutorials: {},
  rooms: {},
  homefeedList: choices.homefeedList,
  termsAndConditionsAccepted: choices.termsAccepted,
  redesignTutorials: TUTORIALS.map((type) => ({ type, value: choices.seenTutorials.has(type) })),
});

const notificationSettings = (id: number, choices: Choices) => ({
  id,
  globalEmail: choices.notified.email,
  globalPush: choices.notified.push,
  detailSettings: Object.entries(choices.topics).map(([name, channels]) => ({ name, ...channels })),
  chatInactiveTimeMinutes: choices.chatInactiveMinutes,
});

/** Builds a mutation that changes a member's preferences and returns the updated settings. */
const change =
  <Input extends ForMember, Settings>(
    settingsOf: (id: number, choices: Choices) => Settings,
    apply: (choices: Choices, input: Input) => void,
  ) =>
  (_: unknown, { input }: { input: Input }, context: Context) => {
    const choices = choicesFor(context, input.userId);
    apply(choices, input);
    return settingsOf(input.userId, choices);
  };

export const memberSettings: Resolvers = {
  Query: {
    getUserClientSettings: (
      _: unknown,
      { userId }: { userId?: number | null },
      context: Context,
    ) => {
      const id = userId ?? context.member.id;
      return clientSettings(id, choicesFor(context, id));
    },

    getUserNotificationSettings: (_: unknown, { userId }: ForMember, context: Context) =>
      notificationSettings(userId, choicesFor(context, userId)),

    getManagers: (_: unknown, __: object, { store, member }: Context) =>
      store.members.pick(member.managedMemberIds).filter(({ disabled }) => !disabled),
  },

  Mutation: {
    setUserClientHomefeedSettings: change(
      clientSettings,
      (choices, { homefeedList }: ForMember & { homefeedList: string }) => {
        choices.homefeedList = homefeedList;
      },
    ),

    setUserClientTutorialSettings: change(
      clientSettings,
      (choices, { type }: ForMember & { type: string }) => {
        choices.seenTutorials.add(type);
      },
    ),

    resetClientTutorials: (_: unknown, { userId }: ForMember, context: Context) => {
      const choices = choicesFor(context, userId);
      choices.seenTutorials.clear();
      return clientSettings(userId, choices);
    },

    acceptTermsAndConditions: (_: unknown, __: object, { store, member }: Context) => {
      const choices = choicesOf(store, member.id);
      choices.termsAccepted = true;
      return clientSettings(member.id, choices);
    },

    setUserNotificationSetting: change(
      notificationSettings,
      (
        { notified, topics },
        input: ForMember & { settingName: string; settingType: keyof Channels; active: boolean },
      ) => {
        const channels = input.settingName === 'global' ? notified : topics[input.settingName];
        found(channels, 'Notification topic')[input.settingType] = input.active;
      },
    ),

    setUserChatInactiveTimeMinutes: change(
      notificationSettings,
      (choices, { minutes }: ForMember & { minutes: number }) => {
        choices.chatInactiveMinutes = minutes;
      },
    ),
  },
};
