import 'react-image-crop/dist/ReactCrop.css';
import { faCropSimple } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button, ErrorBanner } from 'lib/ui';
import { type ReactNode, useRef, useState } from 'react';
import ReactCrop, { type PixelCrop } from 'react-image-crop';
import { aspectOf, type CropTarget, initialCrop, isTooSmall } from './cropArea';
import { getCroppedImg } from './getCroppedImg';

interface ImageCropperProps extends CropTarget {
  previewUrl: string;
  onFileCrop: (image: File) => void;
}

/** An image with a movable crop area, and the button that cuts it out. */
export function ImageCropper({ previewUrl, onFileCrop, ...target }: ImageCropperProps) {
  const image = useRef<HTMLImageElement>(null);
  const [crop, setCrop] = useState<PixelCrop>();
  const [error, setError] = useState<ReactNode>();
  const [isCropping, setIsCropping] = useState(false);
  const alt = useTranslate({ id: 'image_to_crop' });

  const changeCrop = (area: PixelCrop) => {
    setError(undefined);
    setCrop(area);
  };
  const cut = async () => {
    if (isCropping) return;
    if (!image.current || !crop || isTooSmall(crop, { width: 1, height: 1 })) {
      return setError('Please select the crop area first');
    }
    setIsCropping(true);
    const cropped = await getCroppedImg(image.current, crop, 'resizedFile').catch(() => null);
    // The dialog closes after a crop, so the button stays locked while it fades out.
    if (cropped) return onFileCrop(cropped);
    setIsCropping(false);
    setError(<Translate id="image_crop_failed" />);
  };

  const showsWarning = crop && isTooSmall(crop, target);
  return (
    <>
      <Stage crop={crop} aspect={aspectOf(target)} onChange={changeCrop}>
        <img
          ref={image}
          src={previewUrl}
          alt={alt}
          onLoad={({ currentTarget: { width, height } }) =>
            changeCrop(initialCrop({ width, height }, target))
          }
        />
      </Stage>
      {error && <Notice>{error}</Notice>}
      {showsWarning && (
        <Notice>
          <Translate id="image_crop_size_warning" />
        </Notice>
      )}
      {(!showsWarning || target.allowSmallerSizes) && (
        <Button rightIcon={faCropSimple} text={<Translate id="crop_image" />} onClick={cut} />
      )}
    </>
  );
}

const Stage = styled(ReactCrop)`
  justify-self: center;
`;

const Notice = styled(ErrorBanner)`
  max-width: none;
  max-height: none;
  margin: 0;
`;
