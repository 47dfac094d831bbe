import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { getBridge, type MediaFile } from 'lib/bridge';
import type { UploadProgress } from 'lib/http';
import { getMediaFileUrl } from './mediaFile';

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

/** Uploads a captured file, which only the device bridge can read. Returns the parsed response. */
export async function nativeUpload({ file, url, fileKey, onUploadProgress }: NativeUpload) {
  const { fileTransfer } = getBridge() ?? {};
  if (!fileTransfer) throw new Error('This app can not send captured files');
  const response = await fileTransfer.upload({
    source: getMediaFileUrl(file),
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
  try {
    return JSON.parse(response);
  } catch (error) {
    console.log(error);
    throw new Error("Can't parse response");
  }
}
