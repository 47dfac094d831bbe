export { useIsRoomAdmin } from './useIsRoomAdmin';
export { useLazyRoom } from './useLazyRoom';
export { useRoom } from './useRoom';
export { useRooms } from './useRooms';
export { useRoomUsersCSV } from './useRoomUsersCSV';
