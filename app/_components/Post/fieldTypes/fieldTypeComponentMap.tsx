import type { ComponentType } from 'react';
import { AltPostId } from './AltPostId/AltPostId';
import { Checkbox } from './Checkbox/Checkbox';
import { Contact } from './Contact/Contact';
import { DatasetSelect } from './DatasetSelect/DatasetSelect';
import { DateField } from './DateField/DateField';
import { Dropdown } from './Dropdown/Dropdown';
import { EventDatetime } from './EventDatetime/EventDatetime';
import type { FieldProps } from './FieldProps';
import { type ByFieldType, FieldType } from './FieldType';
import { FileAttachmentsField } from './FileAttachments/FileAttachmentsField';
import { InputFormField } from './InputFormField/InputFormField';
import { LabelField } from './LabelField/LabelField';
import { Mention } from './Mention/Mention';
import { Metadata } from './Metadata/Metadata';
import { Prerequisites } from './Prerequisites/Prerequisites';
import { PostTextarea } from './Textarea/PostTextarea';
import { ViewerInput } from './ViewerInput/ViewerInput';

/** The component for each field type. Callers render a placeholder for types that we don't know. */
export const fieldTypeComponentMap: ByFieldType<ComponentType<FieldProps>> = {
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
