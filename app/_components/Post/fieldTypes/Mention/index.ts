export { MentionViewMode } from './MentionViewMode';
