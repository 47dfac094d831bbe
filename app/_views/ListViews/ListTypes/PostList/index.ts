export { PostList } from './PostList';
