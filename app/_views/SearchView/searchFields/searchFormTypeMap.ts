import type { ComponentType } from 'react';
import { BooleanField, CheckboxField, DropdownField, RadioField } from './choiceFields';
import { DatasetSelectField, MentionField } from './pickerFields';
import { DateRangeField, InputRangeField } from './rangeFields';
import type { SearchFieldProps } from './SearchFieldProps';
import { StringField } from './StringField';

/** The filter widget for each `searchType` of a form field. */
export const searchFormTypeMap: Partial<Record<string, ComponentType<SearchFieldProps>>> = {
  string: StringField,
  boolean: BooleanField,
  checkbox: CheckboxField,
  dataset_select: DatasetSelectField,
  dropdown: DropdownField,
  mention: MentionField,
  radio: RadioField,
  dateRange: DateRangeField,
  inputRange: InputRangeField,
};
