import type { ComponentType } from 'react';
import {
  AltPostId,
  Checkbox,
  Contact,
  DatasetSelect,
  DateField,
  Dropdown,
  EventDatetime,
  FileAttachmentsField,
  InputFormField,
  LabelField,
  Mention,
  Metadata,
  PostTextarea,
  Prerequisites,
  ViewerInput,
} from '.';
import type { FieldProps } from './FieldProps';
import { FieldType } from './FieldType';

type FieldComponents = Record<Exclude<FieldType, 'title'>, ComponentType<FieldProps>>;

/** The component for each field type. Callers render a placeholder for types that we don't know. */
export const fieldTypeComponentMap: FieldComponents &
  Partial<Record<string, ComponentType<FieldProps>>> = {
  [FieldType.input]: InputFormField,
  [FieldType.inputLong]: InputFormField,
  [FieldType.inputDouble]: InputFormField,
  [FieldType.textarea]: PostTextarea,
  [FieldType.dropdown]: Dropdown,
  [FieldType.eventDatetime]: EventDatetime,
  [FieldType.date]: DateField,
  [FieldType.viewerInput]: ViewerInput,
  [FieldType.label]: LabelField,
  [FieldType.mention]: Mention,
  [FieldType.contact]: Contact,
  [FieldType.altPostId]: AltPostId,
  [FieldType.atoms]: FileAttachmentsField,
  [FieldType.files]: FileAttachmentsField,
  [FieldType.images]: (props) => <FileAttachmentsField {...props} fileType="image" />,
  [FieldType.videoPrivate]: (props) => <FileAttachmentsField {...props} fileType="video" />,
  [FieldType.prerequisites]: Prerequisites,
  [FieldType.checkbox]: Checkbox,
  [FieldType.datasetSelect]: DatasetSelect,
  [FieldType.metadata]: Metadata,
};
