import { localFileName, writeToLocalAndLaunchFile } from 'app/native/writeToLocalAndLaunchFile';
import { isNative } from 'lib/bridge';
import { openTab } from 'lib/openOutside';
import type { QFrameHandler } from './QFrameAction';

/**
 * A blob URL has the app's origin, so HTML or SVG opened from one could read the session keys.
 * The whole type must match: browsers take the last of "image/png,text/html", and read any
 * "+xml" as XML.
 */
const VIEWABLE =
  /^(application\/pdf|text\/plain|image\/(png|jpe?g|gif|webp|avif|bmp)|(audio|video)\/[\w.-]+)(; ?charset=[\w-]+)?$/i;

/** Long enough for the new tab or the download to read the file. */
const URL_LIFETIME = 60_000;

function bytesOf(content: unknown): BlobPart | undefined {
  if (content instanceof ArrayBuffer || content instanceof Blob) return content;
  if (!ArrayBuffer.isView(content)) return typeof content === 'string' ? content : undefined;
  return new Uint8Array(content.buffer, content.byteOffset, content.byteLength).slice();
}

/** Opens a file sent by an iframe, or downloads it if its type is not safe to show. */
export const handelOpenSystemFile: QFrameHandler = ({ e }) => {
  const { arraybuffer, type, file_name } = e.data;
  const bytes = bytesOf(arraybuffer);
  if (bytes === undefined) return;
  const fileType = typeof type === 'string' ? type : '';
  const fileName = localFileName(String(file_name ?? '')) ?? `file${Date.now()}`;
  if (isNative()) {
    const fileData = new Blob([bytes], { type: fileType });
    return writeToLocalAndLaunchFile({ fileData, fileName, fileType });
  }

  const isViewable = VIEWABLE.test(fileType);
  const href = URL.createObjectURL(
    new File([bytes], fileName, { type: isViewable ? fileType : 'application/octet-stream' }),
  );
  const download = () =>
    Object.assign(document.createElement('a'), { href, download: fileName }).click();
  if (isViewable) openTab(href, download);
  else download();
  setTimeout(() => URL.revokeObjectURL(href), URL_LIFETIME);
};
