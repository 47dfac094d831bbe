/*
 * Tests the icon field when uploads overlap or fail. Image loading and `uploadFile` are mocked, so
 * choosing a file leaves an upload pending until the test ends it. Each test then compares the
 * image on screen with what was reported to `onChange`.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import * as uploads from 'app/_helpers/uploadFile';
import { renderAs } from 'app/testing/renderAs';
import { expect, it, vi } from 'vitest';
import { ModalProvider } from '../Modals/ModalProvider';
import { IconPickerWithUpload } from './IconPickerWithUpload';

const FORMER = 'https://example.org/former.png';

/** jsdom loads no images; these all have the size that needs no cropping. */
class SquareImage {
  width = 256;
  height = 256;
  onload = () => {};
  set src(_: string) {
    // Deferred like a real load, so a handler assigned just after `src` is still called.
    queueMicrotask(() => this.onload());
  }
}

async function renderField() {
  const onChange = vi.fn();
  const { container } = await renderAs(
    'ada',
    <ModalProvider>
      <IconPickerWithUpload iconUrl={FORMER} onChange={onChange} />
    </ModalProvider>,
  );
  vi.stubGlobal('Image', SquareImage);
  // Each file needs a URL of its own, as the field tells uploads apart by their preview URL.
  vi.spyOn(URL, 'createObjectURL').mockImplementation(() => `blob:${Math.random()}`);
  return { onChange, shownUrl: () => container.querySelector('img')?.src };
}

/** Returns the function that ends the upload: with a URL, or as a failure. */
async function chooseImage() {
  let respond = (_: object) => {};
  // Each choice gets its own promise, so a test decides in which order the uploads end. The
  // executor runs at once, so `respond` is set before the file is chosen.
  vi.spyOn(uploads, 'uploadFile').mockReturnValueOnce(
    new Promise((resolve) => (respond = resolve)),
  );
  fireEvent.click(screen.getByRole('button', { name: 'Add image' }));
  const input = document.querySelector('input[type=file]') as HTMLInputElement;
  const files = [new File([''], 'icon.png', { type: 'image/png' })];
  await act(async () => fireEvent.change(input, { target: { files } }));
  // Without a URL the response has no attachment, which counts as a failure.
  return (url?: string) => act(async () => respond(url ? { attachment: { url } } : {}));
}

it('shows the preview, but reports only the URL of the newest upload', async () => {
  const { onChange, shownUrl } = await renderField();
  const finishOlder = await chooseImage();
  const finishNewer = await chooseImage();
  expect(shownUrl()).toMatch(/^blob:/);
  // The older upload ends while the newer one is pending, and its URL must be dropped.
  await finishOlder('/older.png');
  await finishNewer('/newer.png');
  // Comparing the whole list of calls also shows that no blob URL was reported.
  expect(onChange.mock.calls).toEqual([['/newer.png']]);
});

it('returns to the former icon when the upload fails', async () => {
  const { onChange, shownUrl } = await renderField();
  // The inner call chooses the file; the outer one ends the upload without a URL.
  await (await chooseImage())();
  screen.getByText('Error uploading inline attachment');
  expect(shownUrl()).toBe(FORMER);
  expect(onChange).not.toHaveBeenCalled();
});
