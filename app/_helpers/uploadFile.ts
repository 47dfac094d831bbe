import type { MediaFile } from 'lib/bridge';
import type { UploadProgress } from 'lib/http';
import { isMediaFile } from './mediaFile';
import { nativeUpload } from './nativeUpload';
import { getWirecall } from './wirecall';

export interface Upload {
  file: File | MediaFile;
  /** Path on the organisation's server, with its leading slash. */
  uploadRelativePath: string;
  /** Name of the form field that the server expects the file in. */
  fileKey: string;
  onUploadProgress?: (progress: UploadProgress) => void;
}

/** The server's response, or a native upload's failure: callers must check `error`. */
export type UploadResponse<T> = T & { error?: string };

/** Never empty, because callers detect a failure by this message alone. */
const reasonOf = (failure?: { exception?: string; message?: string }) =>
  failure?.exception || failure?.message || 'Upload failed';

/** Uploads a file. On failure a browser `File` rejects; a captured one resolves with `error`. */
export async function uploadFile<T extends object>(upload: Upload): Promise<UploadResponse<T>> {
  const { file, uploadRelativePath, fileKey, onUploadProgress } = upload;
  if (isMediaFile(file)) {
    try {
      return await nativeUpload({ file, url: uploadRelativePath, fileKey, onUploadProgress });
    } catch (error) {
      const reason = reasonOf(error as Error | undefined);
      console.log('error!', error, reason);
      return { error: reason } as UploadResponse<T>;
    }
  }
  const form = new FormData();
  form.append(fileKey, file);
  return getWirecall().post(uploadRelativePath, form, { onUploadProgress });
}
