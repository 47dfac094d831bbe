/*
 * Shows a form field that holds files, either as an editor or as a read-only list, depending on
 * the mode of the surrounding post. Both variants turn the field's untyped value into list items
 * first, so a null value simply gives an empty list. The field's options decide on limits, buttons
 * and the disclaimer.
 */
import { Label } from 'app/_components/FormElements/Label';
import { styled } from 'lib/styling';
import { useId } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import { PostMode } from '../../PostContext/types';
import { PostFileAttachmentsAddEditMode } from '../../PostFileAttachmentsAddEditMode';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
import { translateFileIntoFileItem } from './FileItem';

interface FileAttachmentsFieldProps extends FieldProps {
  /** The one kind of files that the field takes. */
  fileType?: 'image' | 'video';
}

/** Files in a field of their own. */
export function FileAttachmentsField(props: FileAttachmentsFieldProps) {
  const { mode } = usePostContextState();
  // Two components rather than one with branches, so that each can call its own hooks.
  return mode === PostMode.view ? <ViewedFiles {...props} /> : <EditedFiles {...props} />;
}

function EditedFiles(props: FileAttachmentsFieldProps) {
  // The options come from the form untyped, hence the conversions below. Any truthy `max` becomes
  // a limit of one file: a `max` of 5 also gives 1.
  const { name, label, required, options, savedValue, fileType, onChange } = props;
  // Ties the group to its label, since a whole list of files has no single input that a label
  // could point to.
  const labelId = useId();
  return (
    <ValidationWrapper inputName={name}>
      <Group aria-labelledby={labelId}>
        <Label id={labelId} required={required}>
          {label.input}
        </Label>
        <PostFileAttachmentsAddEditMode
          fileItems={translateFileIntoFileItem(savedValue)}
          allowRequirements={Boolean(options?.allow_requirements)}
          maxFiles={options?.max ? 1 : undefined}
          fileType={fileType}
          fieldName={name}
          onChange={onChange}
        />
      </Group>
    </ValidationWrapper>
  );
}

function ViewedFiles({ label, savedValue, options }: FieldProps) {
  // Downloads are offered unless the form turns them off: a missing or null `show_download` counts
  // as true. Embedding and the report must be turned on.
  const { show_download, show_embed, show_view_report, disclaimer } = options ?? {};
  const fileItems = translateFileIntoFileItem(savedValue);
  // Leaves out the label too, so an empty field takes no room in the post.
  if (!fileItems.length) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <FileAttachmentsViewMode
        fileItems={fileItems}
        showDownload={Boolean(show_download ?? true)}
        showEmbed={Boolean(show_embed)}
        showViewReport={Boolean(show_view_report)}
        disclaimer={disclaimer ? String(disclaimer) : undefined}
      />
    </>
  );
}

/**
 * Resets the browser's fieldset look. Without `min-width: 0` a fieldset refuses to shrink below
 * its content, and a long file name could widen the form.
 */
const Group = styled.fieldset`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  margin: 0;
  padding: 0;
  min-width: 0;
  border: 0;
`;
