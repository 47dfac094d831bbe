import type { ComponentType } from 'react';
import {
  AltPostId,
  Checkbox,
  ContactViewMode,
  DataSelectViewMode,
  DateField,
  Dropdown,
  EventDatetime,
  FileAttachmentsField,
  InputFormField,
  LabelField,
  MentionViewMode,
  MetadataViewMode,
  PostTextarea,
  PrerequisitesViewMode,
  ViewerInput,
} from '.';
import type { FieldProps } from './FieldProps';
import { FieldType } from './FieldType';
import { viewModeOnly } from './viewModeOnly';

/** The component for each field type. Callers render a placeholder for missing types. */
export const fieldTypeComponentMap: Partial<Record<string, ComponentType<FieldProps>>> = {
  [FieldType.input]: InputFormField,
  [FieldType.inputLong]: InputFormField,
  [FieldType.inputDouble]: InputFormField,
  [FieldType.textarea]: PostTextarea,
  [FieldType.dropdown]: viewModeOnly(FieldType.dropdown, Dropdown),
  [FieldType.eventDatetime]: EventDatetime,
  [FieldType.date]: viewModeOnly(FieldType.date, DateField),
  [FieldType.viewerInput]: ViewerInput,
  [FieldType.label]: viewModeOnly(FieldType.label, LabelField),
  [FieldType.mention]: viewModeOnly(FieldType.mention, MentionViewMode),
  [FieldType.contact]: viewModeOnly(FieldType.contact, ContactViewMode),
  [FieldType.altPostId]: viewModeOnly(FieldType.altPostId, AltPostId),
  [FieldType.atoms]: FileAttachmentsField,
  [FieldType.files]: FileAttachmentsField,
  [FieldType.images]: (props) => <FileAttachmentsField {...props} fileType="image" />,
  [FieldType.videoPrivate]: (props) => <FileAttachmentsField {...props} fileType="video" />,
  [FieldType.prerequisites]: viewModeOnly(FieldType.prerequisites, PrerequisitesViewMode),
  [FieldType.checkbox]: viewModeOnly(FieldType.checkbox, Checkbox),
  [FieldType.datasetSelect]: viewModeOnly(FieldType.datasetSelect, DataSelectViewMode),
  [FieldType.metadata]: viewModeOnly(FieldType.metadata, MetadataViewMode),
};
