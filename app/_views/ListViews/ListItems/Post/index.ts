export type { ListedPost } from './ListedPost';
export { PostItem } from './PostItem';
