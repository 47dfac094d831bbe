export { PullToRefetch } from './PullToRefetch';
