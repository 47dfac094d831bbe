/*
 * Lets the user pick an area of an image and hands the cut-out file on. Loading the image sets
 * everything up: the parent is asked for a width, the image is measured at that width, and the
 * scale and first crop area follow from the measurement. The crop is kept in screen pixels
 * throughout, so the target size is divided by the scale for comparison, and the scale is applied
 * again when the area is cut.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import 'react-image-crop/dist/ReactCrop.css';
import { faCropSimple } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button, ErrorBanner } from 'lib/ui';
import { type ReactNode, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import ReactCrop, { type PixelCrop } from 'react-image-crop';
import {
  aspectOf,
  type CropTarget,
  displayWidthOf,
  initialCrop,
  isTooSmall,
  onScreen,
  scaleOf,
} from './cropArea';
import { getCroppedImg } from './getCroppedImg';

interface ImageCropperProps extends CropTarget {
  previewUrl: string;
  onFileCrop: (image: File) => void;
  /** Asks for the width, in pixels, at which the loaded image is to be shown. */
  onResize: (width?: number) => void;
}

/** An image with a movable crop area, and the button that cuts it out. */
export function ImageCropper({ previewUrl, onFileCrop, onResize, ...target }: ImageCropperProps) {
  const { translate } = useTranslation();
  const image = useRef<HTMLImageElement>(null);
  const [crop, setCrop] = useState<PixelCrop>();
  // How many output pixels one screen pixel stands for. A 2000 by 1000 image with a 512 by 512
  // target wants to be 1024 wide; if only 336 fit, the scale is about 3.05 and the area on screen
  // is 168 by 168, which is cut out as 512 by 512.
  const [scale, setScale] = useState(1);
  const [error, setError] = useState<ReactNode>();
  const [isCropping, setIsCropping] = useState(false);
  const alt = useTranslate({ id: 'image_to_crop' });

  // Moving the area also clears the last error, since that was about the previous attempt.
  const changeCrop = (area: PixelCrop) => {
    setError(undefined);
    setCrop(area);
  };
  const start = (loaded: HTMLImageElement) => {
    const natural = { width: loaded.naturalWidth, height: loaded.naturalHeight };
    // The area is measured on screen, so the image must have its final size first.
    flushSync(() => onResize(target.width && displayWidthOf(natural, target)));
    // Must be read after the flush above: before it, this would be the width from the old layout,
    // and both the scale and the first area would be wrong.
    const { width } = loaded;
    const shown = { width, height: (width * natural.height) / natural.width };
    const fitting = scaleOf(width, natural, target);
    setScale(fitting);
    changeCrop(initialCrop(shown, onScreen(target, fitting)));
  };
  const cut = async () => {
    if (isCropping) return;
    // With the half pixel of tolerance in the check, this refuses areas less than half a pixel
    // wide or high, as well as a click before the image has loaded.
    if (!image.current || !crop || isTooSmall(crop, { width: 1, height: 1 })) {
      return setError(translate('crop_area_missing'));
    }
    setIsCropping(true);
    const cropped = await getCroppedImg(image.current, crop, 'resizedFile', scale).catch(
      () => null,
    );
    // The dialog closes after a crop, so the button stays locked while it fades out.
    if (cropped) return onFileCrop(cropped);
    setIsCropping(false);
    setError(<Translate id="image_crop_failed" />);
  };

  // Compares in screen pixels, hence the scaled target. While there is no crop yet there is no
  // warning; once there is one, the crop button goes away unless smaller sizes are allowed.
  const showsWarning = crop && isTooSmall(crop, onScreen(target, scale));
  return (
    <>
      <Stage
        crop={crop}
        aspect={aspectOf(target)}
        ariaLabels={{
          cropArea: translate('crop_area'),
          nwDragHandle: translate('crop_corner_top_left'),
          nDragHandle: translate('crop_edge_top'),
          neDragHandle: translate('crop_corner_top_right'),
          eDragHandle: translate('crop_edge_right'),
          seDragHandle: translate('crop_corner_bottom_right'),
          sDragHandle: translate('crop_edge_bottom'),
          swDragHandle: translate('crop_corner_bottom_left'),
          wDragHandle: translate('crop_edge_left'),
        }}
        onChange={changeCrop}
      >
        <img
          ref={image}
          src={previewUrl}
          alt={alt}
          onLoad={({ currentTarget }) => start(currentTarget)}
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
  --rc-drag-handle-size: 24px;
  justify-self: center;
`;

const Notice = styled(ErrorBanner)`
  max-width: none;
  max-height: none;
  margin: 0;
`;
