/*
 * Frames a single image with a remove button and, if cropping is allowed, swaps the plain picture
 * for the cropper and an optional button for choosing another image. The column's width lives here
 * because the cropper, which knows the image's real size only after loading, has to widen or
 * narrow its own container.
 */
import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useState } from 'react';
import type { CropTarget } from './cropArea';
import { ImageCropper } from './ImageCropper';
import { UploadNewImageButton, type UploadNewImageOptions } from './UploadNewImageButton';

export interface ImagePreviewOptions extends CropTarget {
  allowCrop?: boolean;
  /** Hides the button that removes the image. */
  disableReselect?: boolean;
  uploadNewImageOptions?: UploadNewImageOptions;
}

interface ImagePreviewProps extends ImagePreviewOptions {
  previewUrl: string;
  fileName: string;
  /** Removes the image. */
  onClick: () => void;
  onFileCrop: (image: File) => void;
  closeModal: () => void;
}

/** The one image that was picked: plain, or with the crop controls. */
export function ImagePreview({
  fileName,
  onClick,
  allowCrop,
  disableReselect,
  uploadNewImageOptions,
  closeModal,
  ...cropper
}: ImagePreviewProps) {
  const removeLabel = useTranslate({ id: 'remove_named', extraProps: { name: fileName } });
  // The requested width is just the starting value; the cropper then sets the one that suits the
  // loaded image. Without a requested width it stays unset, and the column is sized by its
  // surroundings.
  const [width, setWidth] = useState(cropper.width);
  return (
    <Column style={{ width }}>
      {!disableReselect && (
        <Remove secondary width="2rem" aria-label={removeLabel} onClick={onClick}>
          <Icon icon={faTimes} size={2} />
        </Remove>
      )}
      {allowCrop ? (
        <ImageCropper {...cropper} onResize={setWidth} />
      ) : (
        <Picture src={cropper.previewUrl} alt={fileName} />
      )}
      {allowCrop && uploadNewImageOptions && (
        <UploadNewImageButton {...uploadNewImageOptions} closeModal={closeModal} />
      )}
    </Column>
  );
}

/**
 * The zero minimum lets the track get narrower than the image in it, so that a large image can't
 * push the column past its maximum width.
 */
const Column = styled.div`
  position: relative;
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  max-width: 100%;
`;

/**
 * It precedes the image in the markup, so it needs the z-index to stay on top of the crop area.
 */
const Remove = styled(Button)`
  position: absolute;
  top: 0.25rem;
  right: 0.25rem;
  z-index: 1;
  height: 2rem;
  padding: 0;
  border-radius: 50%;
  .outline {
    border-radius: 50%;
  }
`;

const Picture = styled.img`
  justify-self: center;
  max-width: 100%;
  max-height: min(20rem, 80vh - 5rem);
  margin-bottom: 0.25rem;
  border-radius: 0.375rem;
`;
