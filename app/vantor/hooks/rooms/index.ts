export {
  useJoinRoom,
  useSetGlobalHideRoomPostsFromHomefeed,
  useSetGlobalShowRoomPostsInHomefeed,
  useSetHideRoomPostsFromHomefeed,
  useSetHomefeedRemovalLocked,
  useSetHomefeedRemovalUnlocked,
  useSetShowRoomPostsInHomefeed,
  useSubscribeToRoom,
  useUnsubscribeFromRoom,
} from './mutations';
export * from './query';
