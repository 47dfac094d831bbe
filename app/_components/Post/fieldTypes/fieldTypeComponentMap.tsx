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
import { forReaders } from './forReaders';

/** What draws each kind of field in a post. Whoever looks up a kind that is missing draws the stand-in. */
export const fieldTypeComponentMap: Partial<Record<string, ComponentType<FieldProps>>> = {
  [FieldType.input]: InputFormField,
  [FieldType.inputLong]: InputFormField,
  [FieldType.inputDouble]: InputFormField,
  [FieldType.textarea]: forReaders(FieldType.textarea, PostTextarea),
  [FieldType.dropdown]: forReaders(FieldType.dropdown, Dropdown),
  [FieldType.eventDatetime]: forReaders(FieldType.eventDatetime, EventDatetime),
  [FieldType.date]: forReaders(FieldType.date, DateField),
  [FieldType.viewerInput]: forReaders(FieldType.viewerInput, ViewerInput),
  [FieldType.label]: forReaders(FieldType.label, LabelField),
  [FieldType.mention]: forReaders(FieldType.mention, MentionViewMode),
  [FieldType.contact]: forReaders(FieldType.contact, ContactViewMode),
  [FieldType.altPostId]: forReaders(FieldType.altPostId, AltPostId),
  [FieldType.atoms]: forReaders(FieldType.atoms, FileAttachmentsField),
  [FieldType.files]: forReaders(FieldType.files, FileAttachmentsField),
  [FieldType.images]: forReaders(FieldType.images, (props) => (
    <FileAttachmentsField {...props} fileType="image" />
  )),
  [FieldType.videoPrivate]: forReaders(FieldType.videoPrivate, (props) => (
    <FileAttachmentsField {...props} fileType="video" />
  )),
  [FieldType.prerequisites]: forReaders(FieldType.prerequisites, PrerequisitesViewMode),
  [FieldType.checkbox]: forReaders(FieldType.checkbox, Checkbox),
  [FieldType.datasetSelect]: forReaders(FieldType.datasetSelect, DataSelectViewMode),
  [FieldType.metadata]: forReaders(FieldType.metadata, MetadataViewMode),
};
