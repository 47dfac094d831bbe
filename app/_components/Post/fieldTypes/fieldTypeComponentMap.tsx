import type { ComponentType } from 'react';
import type { FieldProps } from './FieldProps';
import { FieldType } from './FieldType';
import { FileAttachmentsField } from './FileAttachments';
import { forReaders } from './forReaders';
import { InputFormField } from './InputFormField';
import { PostTextarea } from './Textarea';

/** What draws each kind of field in a post. Whoever looks up a kind that is missing draws the stand-in. */
export const fieldTypeComponentMap: Partial<Record<string, ComponentType<FieldProps>>> = {
  [FieldType.input]: InputFormField,
  [FieldType.inputLong]: InputFormField,
  [FieldType.inputDouble]: InputFormField,
  [FieldType.textarea]: forReaders(FieldType.textarea, PostTextarea),
  [FieldType.atoms]: forReaders(FieldType.atoms, FileAttachmentsField),
  [FieldType.files]: forReaders(FieldType.files, FileAttachmentsField),
  [FieldType.images]: forReaders(FieldType.images, (props) => (
    <FileAttachmentsField {...props} fileType="image" />
  )),
  [FieldType.videoPrivate]: forReaders(FieldType.videoPrivate, (props) => (
    <FileAttachmentsField {...props} fileType="video" />
  )),
};
