export { PostHeader } from './PostHeader';
export { PostTimestamps } from './PostTimestamps';
export { UserDisplayName } from './UserDisplayName';
