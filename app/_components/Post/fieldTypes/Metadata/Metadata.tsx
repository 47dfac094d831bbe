import { withEditor } from '../withEditor';
import { MetadataViewMode } from './MetadataViewMode';

/** A list of name/value pairs. */
export const Metadata = withEditor(
  MetadataViewMode,
  () => import('./MetadataAddEditMode'),
  '12rem',
);
