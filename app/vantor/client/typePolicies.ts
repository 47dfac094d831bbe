import type { FieldPolicy, FieldReadFunction, TypePolicies } from '@apollo/client';
import { parseJSON } from 'app/_helpers/parseJSON';
import { withUndelivered } from './undeliveredMessages';

interface FieldRules {
  /** Fields that arrive as JSON strings and are parsed on read. */
  parse?: string[];
  /** Fields whose incoming list replaces the cached one. */
  replace?: string[];
  /** Fields whose incoming object is shallow-merged into the cached one. */
  merge?: string[];
}

const rules = {
  ACL: { parse: ['includeUserGroupIds', 'excludeUserGroupIds'] },
  AppAnalyticsDailyActivity: { parse: ['activeUsers', 'loggedInUsers', 'contentCreators'] },
  Attachment: { parse: ['typeSpecificProps'] },
  AuditLogEntry: { parse: ['logData'] },
  AuthSetting: { parse: ['typeSpecificProps'] },
  Badge: { parse: ['meta'] },
  Collection: { replace: ['config'] },
  DataSetData: { parse: ['options'] },
  Folder: { parse: ['typeSpecificProps'] },
  Form: { replace: ['fields', 'folders'] },
  FormField: { parse: ['options', 'values'] },
  FormFieldTemplate: { parse: ['options', 'values'] },
  Group: { parse: ['userAttributes'] },
  Language: { parse: ['languageMap'] },
  MenuPlugin: { parse: ['params'] },
  MiniApp: { parse: ['metadata', 'pluginDetails'] },
  MiniAppAccount: { parse: ['metadata'] },
  Newsletter: { parse: ['settings', 'htmlBodyDesignTemplate'], replace: ['roomAssociated'] },
  NewsletterPostContent: { parse: ['form'] },
  Notification: { replace: ['notificationList'] },
  PenwickSettings: { parse: ['settings'] },
  PersonalHomefeedApps: { parse: ['typeSpecificProps'] },
  Plugin: { parse: ['typeSpecificProps', 'options'] },
  PolicyDashboardResponse: { parse: ['progress'] },
  Post: { parse: ['typeSpecificProps'] },
  PostCommentContent: { parse: ['mentions'], replace: ['attachments'] },
  PostContent: { parse: ['mentions', 'form'], replace: ['attachments'] },
  PostListFeed: { parse: ['homefeedHighlights'] },
  PostViewerInputStatsUser: { parse: ['response'] },
  OrgChart: { replace: ['directManagerUsers', 'directReportUsers'] },
  ProfileReportResponse: { parse: ['sharedRooms', 'attendedEvents', 'completedCourses'] },
  Room: { parse: ['typeSpecificProps'], replace: ['members', 'folders', 'trainingDashboard'] },
  SavedSearch: { parse: ['typeSpecificProps'] },
  SearchEntity: { parse: ['typeSpecificProps'] },
  SearchResultsResponse: { parse: ['results'] },
  ShowHideSettings: { parse: ['settings'] },
  Subscriptions: { parse: ['hashtags'], replace: ['rooms', 'users', 'savedSearches'] },
  SyncSetting: { parse: ['typeSpecificProps'] },
  TrainingDashboard: { parse: ['items', 'progress'] },
  User: {
    parse: ['typeSpecificProps', 'customFormFields'],
    replace: ['emails', 'badges', 'groups'],
  },
  UserClientSettings: { parse: ['tutorials', 'rooms'], replace: ['redesignTutorials'] },
  Query: {
    parse: [
      'getDefaultLanguage',
      'getMyMenu',
      'getAllMyNotifications',
      'getAllMyUnreadNotifications',
      'getCountForRoom',
      'getAnalyticsDashboard',
      'getHelpDeskDashboard',
      'getTaskDashboardInfo',
      'getTaskDashboard',
      'getUserPolicies',
      'getLearnerCourses',
    ],
    replace: ['getPostCommentsPaginated', 'getForms', 'getCollections'],
    merge: [
      'getTrainingDashboard',
      'getRoomTaskDashboard',
      'getTasksAssignedToUser',
      'getTasksAssignedToMe',
      'getMyTeamUsers',
    ],
  },
  Mutation: {
    parse: [
      'addLinkToFavorites',
      'removeLinkFromFavorites',
      'updateMenuFromEdit',
      'testSyncConnection',
    ],
  },
} satisfies Record<string, FieldRules>;

function frozen(value: unknown): unknown {
  if (typeof value === 'object' && value !== null) {
    Object.values(value).forEach(frozen);
    Object.freeze(value);
  }
  return value;
}

/**
 * Returns the same object while the JSON string is unchanged, so effects and memos don't rerun.
 * The object is shared between callers, so it is frozen.
 */
const readParsed: FieldReadFunction = (stored, { storage }) => {
  if (typeof stored !== 'string') return stored;
  if (storage.text !== stored) {
    storage.text = stored;
    storage.value = frozen(parseJSON(stored));
  }
  return storage.value;
};

const parse: FieldPolicy = { read: readParsed };
const replace: FieldPolicy = { merge: false };
const merge: FieldPolicy = { merge: (stored, incoming) => incoming && { ...stored, ...incoming } };

/** A member's record is shared by all rooms, so this field is stored per room of the operation. */
const perRoom: FieldPolicy = {
  keyArgs: (_, { variables: { roomId, input } = {} }) => {
    const inInput: { roomId?: number; id?: number } = Object(input);
    return JSON.stringify({ roomId: roomId ?? inInput.roomId ?? inInput.id });
  },
};

/** Another member's subscription flags are stored apart from the viewer's (`useSubscriberScope`). */
const perSubscriber: FieldPolicy = {
  keyArgs: (_, { variables }) => (variables?.subscriberId ? String(variables.subscriberId) : false),
};

const each = (names: string[] = [], policy: FieldPolicy) => names.map((name) => [name, policy]);

const fieldsOf = (type: FieldRules): Record<string, FieldPolicy> =>
  Object.fromEntries([
    ...each(type.parse, parse),
    ...each(type.replace, replace),
    ...each(type.merge, merge),
  ]);

/** How the cache reads and merges fields. Records are normalised by `__typename` and `id`. */
export const typePolicies: TypePolicies = {
  ...Object.fromEntries(
    Object.entries(rules).map(([type, fields]) => [type, { fields: fieldsOf(fields) }]),
  ),
  // Undelivered messages all have id 0.
  ChatMessage: { keyFields: ({ id, uuid }) => `ChatMessage:${id || uuid}` },
  // An item's id is its menu link's, which other collections share.
  CollectionItem: { keyFields: false },
  Folder: { fields: { ...fieldsOf(rules.Folder), subscribed: perSubscriber } },
  Room: { fields: { ...fieldsOf(rules.Room), isSubscribed: perSubscriber } },
  User: {
    fields: {
      ...fieldsOf(rules.User),
      isRoomAdmin: perRoom,
      trainingDashboard: { ...perRoom, ...replace },
    },
  },
  Query: { fields: { ...fieldsOf(rules.Query), getChatMessages: { read: withUndelivered } } },
};
