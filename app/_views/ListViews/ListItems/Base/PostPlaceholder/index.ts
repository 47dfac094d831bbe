export { PostPlaceholder } from './PostPlaceholder';
