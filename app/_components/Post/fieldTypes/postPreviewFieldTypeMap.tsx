import type { ComponentType } from 'react';
import { Checkbox } from './Checkbox/Checkbox';
import { DataSelectViewMode } from './DatasetSelect/DataSelectViewMode';
import { DateField } from './DateField/DateField';
import { Dropdown } from './Dropdown/Dropdown';
import { EventDatetime } from './EventDatetime/EventDatetime';
import type { FieldProps } from './FieldProps';
import { FieldType } from './FieldType';
import { fieldTypeComponentMap } from './fieldTypeComponentMap';
import { InputFormField } from './InputFormField/InputFormField';
import { PostTextarea } from './Textarea/PostTextarea';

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

/** Field components with sample values, for the form builder's preview. */
export const postPreviewFieldTypeMap: typeof fieldTypeComponentMap = {
  ...fieldTypeComponentMap,
  [FieldType.input]: withSample(InputFormField, {
    name: 'Name',
    savedValue: 'Lorem ipsum dolor sit amet',
  }),
  [FieldType.inputLong]: withSample(InputFormField, { savedValue: 1 }),
  [FieldType.inputDouble]: withSample(InputFormField, { savedValue: 0.5 }),
  [FieldType.textarea]: withSample(PostTextarea, { savedValue: placeHolderParagraph }),
  [FieldType.dropdown]: withSample(Dropdown, { name: 'Name', savedValue: 'Dropdown Value' }),
  [FieldType.eventDatetime]: withSample(EventDatetime, { savedValue: sampleEvent }),
  [FieldType.date]: withSample(DateField, { savedValue: fromDate }),
  [FieldType.checkbox]: withSample(Checkbox, { savedValue: 1 }),
  [FieldType.datasetSelect]: withSample(DataSelectViewMode, {
    savedValue: [{ value: 1, name: 'Data Item' }],
  }),
};
