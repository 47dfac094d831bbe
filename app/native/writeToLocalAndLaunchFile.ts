import { getBridge } from 'lib/bridge';
import { plainName } from 'lib/plainName';

const STORE_SIZE = 5_242_880;

interface SystemFile {
  fileData: Blob;
  /** Supplied by an iframe. Only the last path segment is used. */
  fileName: string;
  fileType: string;
}

/** The base name, or undefined if it is empty or would allow path traversal. */
export function localFileName(name: string): string | undefined {
  const last = plainName(name).split(/[\\/]/).at(-1)?.trim();
  return last && last !== '.' && last !== '..' ? last : undefined;
}

/** Puts a file on the device and opens it with the app that the system has for its type. */
export async function writeToLocalAndLaunchFile({ fileData, fileName, fileType }: SystemFile) {
  const { fileSystem, fileOpener, platform } = getBridge() ?? {};
  const name = localFileName(fileName);
  if (!fileSystem || !name) return;
  const isAndroid = platform === 'android';

  let failure = 'Error onErrorLoadFs';
  try {
    const folder = await fileSystem.open(isAndroid ? 'persistent' : 'temporary', STORE_SIZE);
    failure = 'Errors when getting file';
    const file = await folder.getFile(name, { create: true, exclusive: false });
    failure = 'Failed file write: ';
    await file.truncate(0);
    await file.write(fileData);
    console.log('Successful file write...', file);
    failure = 'Error onErrorReadFile';
    await file.read();
    failure = 'Error opening file';
    await fileOpener?.open(isAndroid ? file.localUrl : file.nativeUrl, fileType);
  } catch (error) {
    console.warn(failure, error);
  }
}
