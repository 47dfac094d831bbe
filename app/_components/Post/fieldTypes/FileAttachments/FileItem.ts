import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { parseJSON } from 'app/vantor/polyfill/parseJSON';

/** An entry in a list of files. */
export interface FileItem {
  id: number;
  /** The file as the server has it. */
  saved: Attachment;
}

/** The entries for a list of saved files; none for anything that is no list. */
export const translateFileIntoFileItem = (files: unknown): FileItem[] =>
  Array.isArray(files) ? files.map((saved: Attachment) => ({ id: saved.id, saved })) : [];

/** What the server tells of some kinds of files. Times and addresses may be missing in any of them. */
export interface FileDetails {
  /** Pixels. */
  width?: number | string;
  height?: number | string;
  dlUrl?: string;
  /** The document as a PDF. */
  pdfPreviewUrl?: string;
  thumbnails?: string[];
  /** A video that the server has not finished with. */
  processing?: boolean;
  /** Playlist of the stream, and the signed addresses of its pieces. */
  hlsUrl?: string;
  hlsFiles?: string[][];
  subtitles?: { file: string; type: string }[];
  /** A course package, and whether it is still being unpacked. */
  scormManifestLocation?: string;
  scormProcessing?: boolean;
  scormFolderUrl?: string;
}

/** Within a form's values they arrive as they are, elsewhere as JSON text. */
export function fileDetails({ typeSpecificProps }: Pick<Attachment, 'typeSpecificProps'>) {
  const details = parseJSON(typeSpecificProps);
  return (typeof details === 'object' && details !== null ? details : {}) as FileDetails;
}
