import type { ComponentType } from 'react';
import { AltPostId } from './AltPostId';
import { Checkbox } from './Checkbox';
import { ContactViewMode } from './Contact';
import { DataSelectViewMode } from './DatasetSelect';
import { DateField } from './DateField';
import { Dropdown } from './Dropdown';
import { EventDatetime } from './EventDatetime';
import type { FieldProps } from './FieldProps';
import { FieldType } from './FieldType';
import { FileAttachmentsField } from './FileAttachments';
import { forReaders } from './forReaders';
import { InputFormField } from './InputFormField';
import { LabelField } from './LabelField';
import { MentionViewMode } from './Mention';
import { MetadataViewMode } from './Metadata';
import { PrerequisitesViewMode } from './Prerequisites';
import { PostTextarea } from './Textarea';
import { ViewerInput } from './ViewerInput';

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
