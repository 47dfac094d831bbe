import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
import { translateFileIntoFileItem } from './FileItem';

interface FileAttachmentsFieldProps extends FieldProps {
  /** The one kind of files that the field takes. */
  fileType?: 'image' | 'video';
}

/** Files in a field of their own. */
export function FileAttachmentsField({ label, savedValue, options }: FileAttachmentsFieldProps) {
  const { show_download, show_embed, show_view_report, disclaimer } = options ?? {};
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <FileAttachmentsViewMode
        fileItems={translateFileIntoFileItem(savedValue)}
        showDownload={Boolean(show_download ?? true)}
        showEmbed={Boolean(show_embed)}
        showViewReport={Boolean(show_view_report)}
        disclaimer={disclaimer ? String(disclaimer) : undefined}
      />
    </>
  );
}
