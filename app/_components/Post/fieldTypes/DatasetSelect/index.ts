export { DataSelectViewMode } from './DataSelectViewMode';
