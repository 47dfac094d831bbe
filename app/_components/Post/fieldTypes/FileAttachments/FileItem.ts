import { parseJSON } from 'app/_helpers/parseJSON';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { plainName } from 'lib/plainName';

/** An entry in a list of files. */
export interface FileItem {
  id: number;
  /** The file as the server has it. */
  saved: Attachment;
}

/** An entry in the editor: the file's values as edited, at the top level. */
export interface EditedFile extends Attachment, FileItem {
  fieldName?: string;
  /** Removed, but it can still be restored. */
  deleted?: boolean;
  wasCover?: boolean;
}

export const savedAttachmentToFileItem = (item: FileItem): EditedFile => ({
  ...item,
  ...item.saved,
});

/** Maps saved files to list items. Returns an empty list for anything but an array. */
export const translateFileIntoFileItem = (files: unknown): FileItem[] =>
  Array.isArray(files)
    ? files.map((file: Attachment) => {
        const name = file.name && plainName(file.name);
        return { id: file.id, saved: name === file.name ? file : { ...file, name } };
      })
    : [];

/** A saved list as its editor reports it, so that the two can be compared file by file. */
export const editedFilesOf = (files: unknown): EditedFile[] =>
  translateFileIntoFileItem(files).map(savedAttachmentToFileItem);

/** Type-specific file metadata from the server. Any field may be missing. */
export interface FileDetails {
  /** Pixels. */
  width?: number | string;
  height?: number | string;
  dlUrl?: string;
  /** The document as a PDF. */
  pdfPreviewUrl?: string;
  thumbnails?: string[];
  /** The server is still processing the video. */
  processing?: boolean;
  /** The HLS playlist, and the signed URLs of its segments. */
  hlsUrl?: string;
  hlsFiles?: string[][];
  subtitles?: { file: string; type: string }[];
  /** A course package, and whether it is still being unpacked. */
  scormManifestLocation?: string;
  scormProcessing?: boolean;
  scormFolderUrl?: string;
}

/** The details arrive as an object inside form values, and as a JSON string elsewhere. */
export function fileDetails({ typeSpecificProps }: Pick<Attachment, 'typeSpecificProps'>) {
  const details = parseJSON(typeSpecificProps);
  return (typeof details === 'object' && details !== null ? details : {}) as FileDetails;
}
