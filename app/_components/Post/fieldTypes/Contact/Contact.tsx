import { withEditor } from '../withEditor';
import { ContactViewMode } from './ContactViewMode';

/** A member or room that readers can write to. */
export const Contact = withEditor(ContactViewMode, () => import('./ContactAddEditMode'), '11.5rem');
