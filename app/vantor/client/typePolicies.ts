import type { FieldPolicy, FieldReadFunction, TypePolicies } from '@apollo/client';
import { parseJSON } from 'app/_helpers/parseJSON';
import { plainName } from 'lib/plainName';
import { deletableTypes, jsonFields } from '../gql/generated/schemaFields';
import { dropItems } from './completeDataLink';
import { deletedFlag } from './lateAnswers';
import { withUndelivered } from './undeliveredMessages';

function frozen(value: unknown): unknown {
  if (typeof value === 'object' && value !== null) {
    // Among plain values, null may have a meaning.
    if (Array.isArray(value) && value.every((item) => typeof item === 'object'))
      dropItems(value, (item) => item === null);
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

/** For a field that arrives as a JSON string. */
const parse: FieldPolicy = { read: readParsed };
/** For a list whose incoming value replaces the cached one. */
const replace: FieldPolicy = { merge: false };
/** For an object whose incoming fields are merged into the cached one. */
const merge: FieldPolicy = { merge: (stored, incoming) => incoming && { ...stored, ...incoming } };

/** For the name of a file. */
const fileName: FieldPolicy<string> = { read: (name) => name && plainName(name) };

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

/** All but `deleted` and the JSON fields, which the schema names. */
const fieldPolicies: Record<string, Record<string, FieldPolicy>> = {
  Attachment: { name: fileName },
  ChatAtom: { name: fileName },
  Collection: { config: replace },
  Folder: { subscribed: perSubscriber },
  Form: { fields: replace, folders: replace },
  Newsletter: { roomAssociated: replace },
  Notification: { notificationList: replace },
  PostCommentContent: { attachments: replace },
  PostContent: { attachments: replace },
  OrgChart: { directManagerUsers: replace, directReportUsers: replace },
  Room: {
    admins: replace,
    folders: replace,
    trainingDashboard: replace,
    isSubscribed: perSubscriber,
  },
  Subscriptions: { rooms: replace, users: replace, savedSearches: replace },
  User: {
    emails: replace,
    badges: replace,
    groups: replace,
    isRoomAdmin: perRoom,
    trainingDashboard: { ...perRoom, ...replace },
  },
  UserClientSettings: { redesignTutorials: replace },
  Query: {
    getPostCommentsPaginated: replace,
    getForms: replace,
    getCollections: replace,
    getTrainingDashboard: merge,
    getRoomTaskDashboard: merge,
    getTasksAssignedToUser: merge,
    getTasksAssignedToMe: merge,
    getMyTeamUsers: merge,
    getPostViews: merge,
    getChatMessages: { read: withUndelivered },
    getAllMyNotifications: parse,
  },
  // With `getAllMyNotifications`, the JSON fields that only a real server's schema has.
  FormFieldTemplate: { options: parse, values: parse },
  MenuPlugin: { params: parse },
};

const fieldsOf = (type: string): Record<string, FieldPolicy> => ({
  ...Object.fromEntries((jsonFields[type] ?? []).map((name) => [name, parse])),
  ...(deletableTypes.includes(type) && { deleted: deletedFlag }),
  ...fieldPolicies[type],
});

/** How the cache reads and merges fields. Records are normalised by `__typename` and `id`. */
export const typePolicies: TypePolicies = {
  ...Object.fromEntries(
    [...Object.keys({ ...jsonFields, ...fieldPolicies }), ...deletableTypes].map((type) => [
      type,
      { fields: fieldsOf(type) },
    ]),
  ),
  // Undelivered messages all have id 0.
  ChatMessage: { keyFields: ({ id, uuid }) => `ChatMessage:${id || uuid}` },
  // An item's id is its menu link's, which other collections share.
  CollectionItem: { keyFields: false },
};
