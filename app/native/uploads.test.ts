/*
 * Exercises two paths through the device bridge: sending a captured photo with uploadFile, and
 * saving a file with writeToLocalAndLaunchFile. Each test starts with a new fake bridge and a
 * photo taken through it. The upload tests then swap in their own file transfer, while the file
 * test reads back what the fake recorded.
 */
import { renderHook } from '@testing-library/react';
import { setCookie, setMainDomain } from 'app/_helpers/auth/utils';
import { uploadFile } from 'app/_helpers/uploadFile';
import type { FileTransferRequest, MediaFile } from 'lib/bridge';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../e2e/fakeBridge';
import { useNativeCameraActions } from './useNativeCameraActions';
import { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';

let phone: FakeBridge;
let photo: MediaFile;

beforeEach(async () => {
  phone = installFakeBridge();
  const { result } = renderHook(useNativeCameraActions);
  // The bridge has to be installed first, because capturePhoto looks it up at the moment of the
  // call and rejects without a mediaCapture.
  [photo] = (await result.current.capturePhoto()) as [MediaFile];
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
/** Uploads the photo with the given stub as the bridge's file transfer. */
function upload(transfer: (request: FileTransferRequest) => Promise<string>) {
  // Spreading keeps the rest of the fake and replaces only the platform and the transfer.
  window.deviceBridge = {
    ...window.deviceBridge,
    platform: 'ios',
    fileTransfer: { upload: transfer },
  };
  return uploadFile({ file: photo, uploadRelativePath: '/atoms.json', fileKey: 'atom' });
}

test('uploads a captured photo through the bridge with the session keys', async () => {
  setMainDomain('acme.example');
  setCookie('shared_key', 'b');
  const send = vi.fn(async () => '{"id":7}');
  expect(await upload(send)).toEqual({ id: 7 });
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({
      source: 'file:///dcim/photo.jpg',
      target: 'https://acme.example/atoms.json',
      fileKey: 'atom',
      headers: expect.objectContaining({ 'x-ostel-shared-key': 'b', qv: 4 }),
    }),
  );
});

// uploadFile is expected to resolve with an error object even when the transfer rejects, including
// with undefined. An empty exception counts as none, so it gives the general message.
test.each([
  ['a reason', () => Promise.reject({ exception: 'Timeout' }), 'Timeout'],
  ['an empty reason', () => Promise.reject({ exception: '' }), 'Upload failed'],
  ['no reason', () => Promise.reject(), 'Upload failed'],
  ['a page instead of data', async () => '<html>', "Can't parse response"],
])('an upload that fails with %s returns an error', async (_, transfer, error) => {
  expect(await upload(transfer)).toEqual({ error });
});

test('a file from an iframe overwrites the old one and cannot escape the folder', async () => {
  const write = (fileName: string, text: string) =>
    writeToLocalAndLaunchFile({ fileName, fileData: new Blob([text]), fileType: 'text/plain' });
  await write('notes.txt', 'a long first version');
  await write('../../notes.txt', 'short');
  await write('..', 'x');
  await write('folder/', 'x');
  // Both notes.txt names reduce to one entry, whose size must be 5: without the truncation before
  // the write, the tail of the 20-character first version could remain. The names '..' and
  // 'folder/' yield no usable last segment, so they add nothing.
  expect(Object.entries(phone.files).map(([name, { size }]) => [name, size])).toEqual([
    ['notes.txt', 'short'.length],
  ]);
  expect(phone.calls).toContainEqual(['fileOpener.open', 'local://notes.txt', 'text/plain']);
});
