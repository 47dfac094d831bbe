import type { ApolloCache, Reference } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';
import type {
  ChatMessageUpdatedSubscription,
  GetChatMessagesQuery,
} from 'app/vantor/gql/generated/operations';
import { CHAT_MESSAGE_DETAILS_FIELDS } from 'app/vantor/gql/src/chat/fragments/chatMessageDetailsFields';
import { UNDELIVERED_MESSAGES } from 'app/vantor/gql/src/chat/fragments/undeliveredMessages';
import { MESSAGE_PAGE_SIZE } from 'app/vantor/gql/src/chat/query/getChatMessages';
import { type ChatMessage, UNDELIVERED_ID } from '../ChatMessage';

export type MessagePage = GetChatMessagesQuery['getChatMessages'];

interface Chat {
  client: { cache: ApolloCache };
  roomId: number;
}

interface StoredList {
  messages: readonly Reference[];
  cursor: MessagePage['cursor'];
}

type IdOf = (message?: Reference) => number;

/** The variables of a chat's one cached list, which every page is merged into. */
export const listVariables = (roomId: number) => ({ roomId, pageSize: MESSAGE_PAGE_SIZE });

/** Changes the list if it is cached. Works on references, since a list can be thousands long. */
function changeList(
  { client, roomId }: Chat,
  change: (list: StoredList, idOf: IdOf) => StoredList,
) {
  const field = `getChatMessages(${canonicalStringify(listVariables(roomId))})`;
  client.cache.modify<Record<string, StoredList>>({
    fields: {
      [field]: (list, { readField, isReference }) =>
        isReference(list)
          ? list
          : change(list, (message) => (message && readField<number>('id', message)) ?? 0),
    },
  });
}

/** An edit or a deletion can overtake the page or the event that carries the message. */
function latestOf(cache: ApolloCache, message: ChatMessage) {
  const cached = cache.readFragment({
    id: cache.identify(message),
    fragment: CHAT_MESSAGE_DETAILS_FIELDS,
  });
  if (!cached || message.deleted) return message;
  const isNewer = cached.deleted || (cached.editedTimestamp ?? 0) > (message.editedTimestamp ?? 0);
  return isNewer ? cached : message;
}

/** Stores the messages themselves and returns their references. */
const write = (cache: ApolloCache, messages: readonly ChatMessage[]) =>
  messages.flatMap(
    (message) =>
      cache.writeFragment({
        fragment: CHAT_MESSAGE_DETAILS_FIELDS,
        data: latestOf(cache, message),
        broadcast: false,
      }) ?? [],
  );

/** Each message once, in the server's order, whatever order they arrived in. */
function merged(list: StoredList, added: readonly Reference[], idOf: IdOf): StoredList {
  const byId = new Map([...list.messages, ...added].map((message) => [idOf(message), message]));
  const messages = [...byId].sort(([a], [b]) => a - b).map(([, message]) => message);
  return { ...list, messages };
}

/** Adds a message from a response or an event, or an undelivered copy inside an optimistic layer. */
export function addNewMessage({ newMessage, ...chat }: Chat & { newMessage: ChatMessage }) {
  const { cache } = chat.client;
  if (newMessage.id === UNDELIVERED_ID) return addUndelivered(chat, newMessage);
  const added = write(cache, [newMessage]);
  changeList(chat, (list, idOf) => merged(list, added, idOf));
}

function addUndelivered({ client: { cache }, roomId }: Chat, copy: ChatMessage) {
  const outbox = { __typename: 'ChatOutbox' as const, id: roomId };
  cache.updateFragment(
    {
      id: cache.identify(outbox),
      fragment: UNDELIVERED_MESSAGES,
      fragmentName: 'undeliveredMessages',
    },
    (cached) => ({ ...outbox, messages: [...(cached?.messages ?? []), copy] }),
  );
}

/** Puts a page in front, unless the list was reloaded and no longer ends at `requestedAt`. */
export function addOlderPage(chat: Chat, page: MessagePage, requestedAt: MessagePage['cursor']) {
  const added = write(chat.client.cache, page.messages);
  changeList(chat, (list, idOf) =>
    list.cursor.lastId === requestedAt.lastId
      ? { ...merged(list, added, idOf), cursor: page.cursor }
      : list,
  );
}

/** Updates the list from a page that was fetched again, without extending it further back. */
export function refreshMessages(chat: Chat, page: MessagePage) {
  const { cache } = chat.client;
  cache.batch({
    update() {
      const fetched = write(cache, page.messages);
      changeList(chat, (list, idOf) => {
        const oldestId = list.cursor.hasMore ? idOf(list.messages[0]) : 0;
        const added = fetched.filter((message) => idOf(message) >= oldestId);
        return merged(list, added, idOf);
      });
    },
  });
}

/** Applies what an event says of a message, such as an edit or a deletion, if that is cached. */
export function updateMessage({
  client: { cache },
  updatedMessage,
}: Pick<Chat, 'client'> & {
  updatedMessage: ChatMessageUpdatedSubscription['chatMessageUpdated'];
}) {
  const changes: Record<string, unknown> = updatedMessage;
  cache.modify({
    id: cache.identify({ __typename: 'ChatMessage', id: updatedMessage.id }),
    fields(current, { fieldName, isReference }) {
      // Records that the message names, such as its author, are cached on their own.
      const isChanged = fieldName in changes && !isReference(current);
      return isChanged ? changes[fieldName] : current;
    },
  });
}
