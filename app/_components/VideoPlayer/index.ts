export { default, type PlayerOptions } from './VideoPlayer';
