export { OnlinePresenceContextProvider, useOnlinePresence } from './OnlinePresenceContext';
