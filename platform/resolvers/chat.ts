/*
 * Connects the chat operations of the API to the message functions, passing the context so that
 * they know the caller. Messages hold ids, and the `ChatMessage` fields turn these into the author
 * and room when asked for. The three subscriptions share one filter; when no room id is given, an
 * event's room is compared with itself, so membership alone decides.
 */
import {
  announceTyping,
  deleteMessage,
  editMessage,
  markChatRead,
  pageOfMessages,
  sendMessage,
} from '../chat/messages';
import { found, foundMember } from '../guards';
import { isInChat } from '../store/chat';
import { appIdOf } from '../store/organisation';
import { live, type Resolvers } from './types';

/** Membership is checked for each event, so a member who leaves receives no more. */
const ofOwnChat = live<{ roomId: number }, { roomId?: number | null }>(
  ({ roomId }, args, { store, member }) =>
    roomId === (args.roomId ?? roomId) && isInChat(store, roomId, member),
);

export const chat: Resolvers = {
  Query: {
    // `page` is whatever arguments remain once the room id is taken out.
    getChatMessages: (_, { roomId, ...page }, context) => pageOfMessages(context, roomId, page),
  },

  ChatMessage: {
    appId: (_, __, { store }) => appIdOf(store),
    // A message stores at most one atom but serves a list, so no atom becomes an empty list.
    atoms: ({ id, atom }) => (atom ? [{ id, ...atom }] : []),
    user: ({ authorId }, _, { store }) => foundMember(store, authorId),
    room: ({ roomId }, _, { store }) => found(store.rooms.get(roomId), 'Room'),
  },

  Mutation: {
    sendChatMessage: (_, { input }, context) => sendMessage(context, input),
    updateChatMessage: (_, { input }, context) =>
      editMessage(context, input.chatMessageId, input.content),
    deleteChatMessage: (_, { chatMessageId }, context) => deleteMessage(context, chatMessageId),
    markAllChatMessagesRead: (_, { roomId }, context) => {
      markChatRead(context, roomId);
      return true;
    },
    notifyUserIsTypingInRoom: (_, { roomId }, context) => announceTyping(context, roomId),
  },

  Subscription: {
    chatMessageSent: ofOwnChat,
    chatMessageUpdated: ofOwnChat,
    userIsTypingInRoom: ofOwnChat,
  },
};
