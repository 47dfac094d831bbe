/*
 * Lists and changes what a member follows: rooms, folders, members and saved searches. `change`
 * handles adding and removing alike, finds the account through `editableMember`, and returns the
 * list as it stands after the change. The shorter mutations for following a member act on the
 * caller, so they skip that check and return the followed member.
 */
import type { Context } from '../context';
import type { SubscriptionInput } from '../generated/resolvers';
import { badInput, editableMember, failure, found, foundMember } from '../guards';
import { foldersOf } from '../rooms/roomDetails';
import { setFolderSubscribed, setRoomSubscribed } from '../rooms/subscriptions';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { isChat, isRoomMember, maySeeRoom, roomsOf } from '../store/rooms';
import type { Resolvers } from './types';

/**
 * A room is listed if the owner subscribes to the room or to at least one of its folders, and
 * chats are left out. Rooms are copied so that `listedFor` does not end up on the stored room.
 */
const subscriptionsOf = (store: Store, owner: Member) => ({
  id: owner.id,
  hashtags: [],
  rooms: roomsOf(store, owner)
    .filter(
      (room) =>
        !isChat(room) &&
        [room, ...foldersOf(store, room)].some(({ subscriberIds }) => subscriberIds.has(owner.id)),
    )
    .map((room) => ({ ...room, listedFor: owner.id })),
  users: store.members.pick(owner.followedMemberIds),
  savedSearches: store.savedSearches.filter(
    ({ memberId, subscribed }) => memberId === owner.id && subscribed,
  ),
});

function setFollowed(store: Store, follower: Member, userId: number, on: boolean): Member {
  const followed = foundMember(store, userId);
  if (on && followed === follower) throw badInput('You cannot follow yourself');
  // Removing the id first prevents duplicates: following 2 with [2, 5] gives [5, 2]. Unfollowing
  // someone who is not followed changes nothing.
  const others = follower.followedMemberIds.filter((id) => id !== userId);
  follower.followedMemberIds = on ? [...others, userId] : others;
  return followed;
}

/** A room that the owner belongs to and the caller may see. */
const roomOf = ({ store, member }: Context, owner: Member, roomId: number) =>
  found(
    store.rooms.find(
      (room) => room.id === roomId && isRoomMember(room, owner) && maySeeRoom(room, member),
    ),
    'Room',
  );

function change(context: Context, input: SubscriptionInput, on: boolean) {
  const { store } = context;
  const owner = editableMember(context, input.userId);
  // Adding and removing name the id differently in the input. A missing id becomes 0 and is then
  // looked up like any other.
  const id = (on ? input.subscription : input.subscriptionId) ?? 0;
  switch (input.type) {
    case 'rooms':
      setRoomSubscribed(store, roomOf(context, owner, id), owner.id, on);
      break;
    case 'folders': {
      const folder = found(store.folders.get(id), 'Folder');
      // Called for its error alone: the owner must belong to the folder's room and the caller must
      // be able to see it.
      roomOf(context, owner, folder.roomId);
      setFolderSubscribed(store, folder, owner.id, on);
      break;
    }
    case 'members':
      setFollowed(store, owner, id, on);
      break;
    case 'savedSearches': {
      // Matching the owner as well makes someone else's saved search look as if it did not exist.
      const search = store.savedSearches.find((row) => row.id === id && row.memberId === owner.id);
      found(search, 'Saved search').subscribed = on;
      break;
    }
    default:
      throw failure(`Unknown kind of subscription: ${input.type}`, 'BAD_USER_INPUT');
  }
  return subscriptionsOf(store, owner);
}

export const follows: Resolvers = {
  Query: {
    getSubscriptions: (_, { input }, context) =>
      subscriptionsOf(context.store, editableMember(context, input.userId)),
  },

  Mutation: {
    subscribeToUser: (_, { userId }, { store, member }) => setFollowed(store, member, userId, true),
    unsubscribeFromUser: (_, { userId }, { store, member }) =>
      setFollowed(store, member, userId, false),
    addSubscription: (_, { input }, context) => change(context, input, true),
    removeSubscription: (_, { input }, context) => change(context, input, false),
  },
};
