export { LongList, type LongListHandle } from './LongList';
