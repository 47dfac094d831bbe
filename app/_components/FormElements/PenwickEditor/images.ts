import type { Editor } from './createEditor';
import { imageNames } from './imageNames';
import { edit } from './selection';

export const isImageFile = ({ type }: File) => type.startsWith('image/');

/** `src` comes first, because stored posts are searched for `<img src="INLINE_IMAGE:`. */
function createImage(url: string) {
  const image = document.createElement('img');
  image.src = url;
  image.className = 'fr-fic fr-dii';
  // Without `alt`, screen readers read out the URL.
  image.alt = '';
  return image;
}

export function insertImages(editor: Editor, urls: string[]) {
  const images = urls.map(createImage);
  edit(editor, () => {
    for (const image of images) editor.s.insertNode(image);
  });
  // Not if the text can't hold them.
  return images.filter((image) => image.isConnected);
}

/** The blob URLs are never revoked: the caller uploads from them, and undo can bring them back. */
export function insertImageFiles(editor: Editor, files: File[]) {
  const images = insertImages(
    editor,
    files.map((file) => URL.createObjectURL(file)),
  );
  for (const [index, image] of images.entries()) imageNames.set(image, files[index]?.name ?? '');
  return images;
}
