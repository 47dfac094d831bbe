export { FileAttachmentsField } from './FileAttachmentsField';
export { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
export { translateFileIntoFileItem } from './FileItem';
