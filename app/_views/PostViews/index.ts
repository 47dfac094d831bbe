export { PostViews as default } from './PostViews';
