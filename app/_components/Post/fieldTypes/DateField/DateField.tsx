import { withEditor } from '../withEditor';
import { DateFieldViewMode } from './DateFieldViewMode';

/** A day, such as the one on which a task is due. */
export const DateField = withEditor(DateFieldViewMode, () => import('./DateFieldAddEditMode'));
