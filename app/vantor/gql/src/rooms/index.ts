export { GET_ROOMS } from './query/getRooms';
