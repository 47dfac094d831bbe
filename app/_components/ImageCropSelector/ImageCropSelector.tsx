import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { isTooSmall } from 'app/_components/Modals/modalBodies/FileAttachment/cropArea';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { Button } from 'lib/ui';
import type { MouseEventHandler, ReactNode } from 'react';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';

export interface ImageCropSelectorProps {
  /** Required size in pixels. */
  width?: number;
  height?: number;
  /** Smaller images go to the crop dialog instead of being refused. */
  allowSmallerSizes?: boolean;
  buttonText: ReactNode;
  accept?: string;
  /** Called first, with an object URL of the file that follows. */
  onUrlChange?: (url: string) => void;
  onFileChange: (file: File) => void;
  onClick?: MouseEventHandler<HTMLElement>;
  /** The crop dialog opens. It still reports if the selector unmounts meanwhile. */
  onCropStart?: () => void;
}

/** Null if the URL is not an image. */
const loadImage = (src: string) =>
  new Promise<HTMLImageElement | null>((resolve) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => resolve(null);
    image.src = src;
  });

/** An upload button and dropzone for an image of a given size; other sizes are cropped. */
export function ImageCropSelector(props: ImageCropSelectorProps) {
  const { width, height, allowSmallerSizes, buttonText, accept, onClick } = props;
  const latest = useLatest(props);
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();

  const report = (file: File, url = getPreviewUrl(file)) => {
    latest.current.onUrlChange?.(url);
    latest.current.onFileChange(file);
  };

  const take = async ([file]: File[]) => {
    if (!file) return;
    const url = getPreviewUrl(file);
    const image = await loadImage(url);
    if (image && image.width === width && image.height === height) return report(file, url);
    URL.revokeObjectURL(url);
    if (!image) return enqueueError(<Translate id="image_not_loaded" />);
    if (!allowSmallerSizes && isTooSmall(image, { width, height })) {
      return enqueueError(<Translate id="image_too_small" />);
    }
    latest.current.onCropStart?.();
    openModal(
      ModalType.attachFile,
      { noPadding: true },
      {
        files: [file],
        hideUploadButton: true,
        allowCrop: true,
        disableReselect: true,
        width,
        height,
        allowSmallerSizes,
        onFileCrop: report,
        uploadNewImageOptions: { onClickUploadNewImage: onClick, dropCallback: take, accept },
      },
    );
  };

  const { getRootProps, getInputProps, isDragActive } = useUniversalDropzone({
    accept,
    multiple: false,
    noKeyboard: true,
    callback: take,
  });
  return (
    <div {...getRootProps({ onClick })}>
      <input {...getInputProps()} />
      <Button
        secondary
        type="button"
        active={isDragActive}
        rightIcon={faUpload}
        text={buttonText}
      />
    </div>
  );
}
