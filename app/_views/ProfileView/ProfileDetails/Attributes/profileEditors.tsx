import { Container } from 'app/_components/FormElements/Container';
import DropdownAddEditMode from 'app/_components/Post/fieldTypes/Dropdown/DropdownAddEditMode';
import {
  defaultChoice,
  getDropdownOptions,
} from 'app/_components/Post/fieldTypes/Dropdown/getDropdownOptions';
import type { FieldProps } from 'app/_components/Post/fieldTypes/FieldProps';
import FileAttachmentsAddEditMode from 'app/_components/Post/fieldTypes/FileAttachments/FileAttachmentsAddEditMode';
import { translateFileIntoFileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { TextareaAddEditMode } from 'app/_components/Post/fieldTypes/Textarea/TextareaAddEditMode';
import { useState } from 'react';

/** Unlike in a post, a default that the member leaves alone is not saved. */
export function ProfileDropdownEditMode({ values, options, savedValue, ...field }: FieldProps) {
  const chosen = String(savedValue ?? defaultChoice({ values, fieldOptions: options }));
  return (
    <DropdownAddEditMode
      {...field}
      defaultValue={chosen}
      dropdownOptions={getDropdownOptions({ values, fieldOptions: options, chosen })}
    />
  );
}

export function ProfileFileAttachmentsEditMode({ name, label, savedValue, onChange }: FieldProps) {
  const [fileItems] = useState(() => translateFileIntoFileItem(savedValue));
  return (
    <Container padded label={label.input}>
      <FileAttachmentsAddEditMode fieldName={name} fileItems={fileItems} onChange={onChange} />
    </Container>
  );
}

export const ProfileTextAreaAddEditMode = ({ label, savedValue, onChange }: FieldProps) => (
  <TextareaAddEditMode
    disableImageUpload
    label={label}
    value={String(savedValue ?? '')}
    onChange={onChange}
  />
);
