export { Mention } from './Mention';
