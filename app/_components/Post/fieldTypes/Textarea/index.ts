export { PostTextarea } from './PostTextarea';
export { TextareaViewMode } from './TextareaViewMode';
