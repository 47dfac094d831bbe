import { withEditor } from '../withEditor';
import { DataSelectViewMode } from './DataSelectViewMode';

/** Rows picked from a data set. */
export const DatasetSelect = withEditor(
  DataSelectViewMode,
  () => import('./DatasetSelectAddEditMode'),
);
