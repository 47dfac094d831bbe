export { FileAttachmentsField } from './FileAttachments';
export { InputFormField } from './InputFormField';
export { PostTextarea } from './Textarea';
