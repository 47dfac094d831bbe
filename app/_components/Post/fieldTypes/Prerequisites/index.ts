export { PrerequisitesViewMode } from './PrerequisitesViewMode';
