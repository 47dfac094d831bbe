/*
 * Offers a button that is also a drop target for one replacement image. The button has no click
 * handler of its own: its clicks bubble up to the wrapper, whose root props react to them and also
 * get the opener's optional handler.
 */
import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { Button } from 'lib/ui';
import type { MouseEventHandler } from 'react';

export interface UploadNewImageOptions {
  onClickUploadNewImage?: MouseEventHandler<HTMLElement>;
  dropCallback: (files: File[]) => void;
  accept?: string;
}

/** Swaps the image being cropped: hands the new one to the dialog's opener and closes. */
export function UploadNewImageButton({
  onClickUploadNewImage,
  dropCallback,
  accept,
  closeModal,
}: UploadNewImageOptions & { closeModal: () => void }) {
  const { getRootProps, getInputProps, isDragActive } = useUniversalDropzone({
    accept,
    multiple: false,
    noKeyboard: true,
    callback: (files) => {
      // An empty selection keeps the dialog open with the current image, instead of closing it
      // with nothing to replace it.
      if (!files.length) return;
      dropCallback(files);
      closeModal();
    },
  });
  return (
    <div {...getRootProps({ onClick: onClickUploadNewImage })}>
      <input {...getInputProps()} />
      <Button
        tertiary
        type="button"
        active={isDragActive}
        rightIcon={faUpload}
        text={<Translate id="select_different_image" />}
      />
    </div>
  );
}
