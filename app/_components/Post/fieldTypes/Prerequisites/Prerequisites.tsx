import { withEditor } from '../withEditor';
import { PrerequisitesViewMode } from './PrerequisitesViewMode';

/** The posts that a reader must complete before this one. */
export const Prerequisites = withEditor(
  PrerequisitesViewMode,
  () => import('./PrerequisitesAddEditMode'),
);
