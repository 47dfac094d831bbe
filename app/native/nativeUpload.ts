/*
 * Uploads through the device's file transfer instead of the app's HTTP client, so the full
 * address, the headers and the session keys are put together here. Progress goes to the caller's
 * callback.
 */
import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { getBridge, type MediaFile } from 'lib/bridge';
import type { UploadProgress } from 'lib/http';
import { addressOfMediaFile } from './mediaFile';

export interface NativeUpload {
  file: MediaFile;
  /** Path on the organisation's server, with its leading slash. */
  url: string;
  fileKey: string;
  onUploadProgress?: (progress: UploadProgress) => void;
}

const headers = {
  qv: 4,
  'x-ostel-api-version': 4,
  Accept: 'application/json',
  Connection: 'close',
  'X-Brivell-Native': 'yes',
};

/** Sends a captured file, which only the device bridge can read, and gives the server's answer. */
export async function nativeUpload({ file, url, fileKey, onUploadProgress }: NativeUpload) {
  const { fileTransfer } = getBridge() ?? {};
  if (!fileTransfer) throw new Error('This app can not send captured files');
  const answer = await fileTransfer.upload({
    source: addressOfMediaFile(file),
    target: `${getMainDomain()}${url}`,
    fileKey,
    fileName: file.name,
    mimeType: file.type,
    chunkedMode: false,
    httpMethod: 'POST',
    headers: {
      ...headers,
      'x-ostel-shared-key': getSharedKey() || '',
      'x-ostel-session-key': getSessionKey() || '',
    },
    onProgress: onUploadProgress,
  });
  // The answer arrives as text. A failed transfer has already rejected above, with its own error.
  try {
    return JSON.parse(answer);
  } catch (error) {
    console.log(error);
    throw new Error("Can't parse response");
  }
}
