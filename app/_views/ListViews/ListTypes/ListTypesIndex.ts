export { HomeList } from './HomeList';
export { Notifications } from './Notifications';
export { PostList } from './PostList';
