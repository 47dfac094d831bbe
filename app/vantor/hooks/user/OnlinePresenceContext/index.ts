export { OnlinePresenceContextProvider, useOnlinePresence } from './OnlinePresenceContext';
export { useRoomOnlinePresence } from './useRoomOnlinePresence';
