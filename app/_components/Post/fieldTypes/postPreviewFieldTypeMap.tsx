import { noonOf } from 'app/_helpers/storedDay';
import { useTranslate } from 'app/_translate';
import type { ComponentType } from 'react';
import { AltPostId } from './AltPostId/AltPostId';
import { Checkbox } from './Checkbox/Checkbox';
import { Contact } from './Contact/Contact';
import { DataSelectViewMode } from './DatasetSelect/DataSelectViewMode';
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

const HOUR = 3600;
const MS = 1000;

/** A sample event: the next full hour on the member's own clock. */
const fromDate = new Date().setMinutes(0, 0, 0) / MS + HOUR;
const toDate = fromDate + HOUR;

const sampleEvent = {
  start_datetime: fromDate,
  end_datetime: toDate,
  allDayChecked: false,
  lockout: false,
  reminders: [-1],
};

const placeHolderParagraph =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.';

const withSample = (Field: ComponentType<FieldProps>, sample: Partial<FieldProps>) =>
  function Sample(props: FieldProps) {
    return <Field {...props} {...sample} />;
  };

const SampleDropdown = (props: FieldProps) => (
  <Dropdown {...props} name="Name" savedValue={useTranslate({ id: 'sample_dropdown_value' })} />
);

function SampleDataSelect(props: FieldProps) {
  const name = useTranslate({ id: 'sample_data_item' });
  return <DataSelectViewMode {...props} savedValue={[{ value: 1, name }]} />;
}

/** The field components for the form builder's preview, with a sample where one helps. */
export const postPreviewFieldTypeMap: ByFieldType<ComponentType<FieldProps>> = {
  [FieldType.input]: withSample(InputFormField, {
    name: 'Name',
    savedValue: 'Lorem ipsum dolor sit amet',
  }),
  [FieldType.inputLong]: withSample(InputFormField, { savedValue: 1 }),
  [FieldType.inputDouble]: withSample(InputFormField, { savedValue: 0.5 }),
  [FieldType.textarea]: withSample(PostTextarea, { savedValue: placeHolderParagraph }),
  [FieldType.dropdown]: SampleDropdown,
  [FieldType.eventDatetime]: withSample(EventDatetime, { savedValue: sampleEvent }),
  [FieldType.date]: withSample(DateField, { savedValue: noonOf(new Date()) }),
  [FieldType.viewerInput]: ViewerInput,
  [FieldType.label]: LabelField,
  [FieldType.mention]: Mention,
  [FieldType.contact]: Contact,
  [FieldType.altPostId]: AltPostId,
  [FieldType.atoms]: FileAttachmentsField,
  [FieldType.files]: FileAttachmentsField,
  [FieldType.images]: FileAttachmentsField,
  [FieldType.videoPrivate]: FileAttachmentsField,
  [FieldType.prerequisites]: Prerequisites,
  [FieldType.checkbox]: withSample(Checkbox, { savedValue: 1 }),
  [FieldType.datasetSelect]: SampleDataSelect,
  [FieldType.metadata]: Metadata,
};
