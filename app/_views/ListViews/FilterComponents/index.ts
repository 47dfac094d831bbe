export { FilterInput } from './FilterInput';
export { MarkAllReadType } from './MarkAllReadType';
export { UnreadControls } from './UnreadControls';
