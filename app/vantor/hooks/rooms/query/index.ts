export { useRooms } from './useRooms';
