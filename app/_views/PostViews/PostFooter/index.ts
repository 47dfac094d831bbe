export { PostFooter } from './PostFooter';
