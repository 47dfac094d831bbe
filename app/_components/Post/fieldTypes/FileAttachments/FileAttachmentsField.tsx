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
  const fileItems = translateFileIntoFileItem(savedValue);
  const { show_download = true, show_embed, show_view_report, disclaimer } = options ?? {};
  return (
    <>
      <ViewLabel>{fileItems.length > 0 && label.post}</ViewLabel>
      <FileAttachmentsViewMode
        fileItems={fileItems}
        showDownload={Boolean(show_download)}
        showEmbed={Boolean(show_embed)}
        showViewReport={Boolean(show_view_report)}
        disclaimer={disclaimer ? String(disclaimer) : undefined}
      />
    </>
  );
}
