import { Translate, useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Loaders';
import { MissingImage } from 'lib/components/MissingImage';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled } from 'lib/styling';
import { type CSSProperties, type MouseEventHandler, useState } from 'react';

const MAX_HEIGHT = 400;

interface ImagePreloaderProps {
  src: string;
  /** For screen readers. */
  description?: string;
  /** The image's height in pixels; it renders at most 400 high. */
  height?: number | null;
  /** With both dimensions, the box reserves the image's aspect ratio before it loads. */
  width?: number | null;
  duration?: string;
  ease?: string;
  onClick?: MouseEventHandler<HTMLButtonElement>;
}

/** The space that an image takes, also before it loads. */
export function imageBox({
  width,
  height,
}: Pick<ImagePreloaderProps, 'width' | 'height'>): CSSProperties {
  const shownHeight = Math.min(height || MAX_HEIGHT, MAX_HEIGHT);
  if (!width || !height) return { height: shownHeight };
  const aspectRatio = width / height;
  return { aspectRatio, width: shownHeight * aspectRatio };
}

/** An image that fades in once it has loaded. */
export function ImagePreloader({
  src,
  description = '',
  height,
  width,
  duration = '300ms',
  ease = 'cubic-bezier(0.215, 0.61, 0.355, 1)',
  onClick,
}: ImagePreloaderProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const { isMissing, onError } = useMissingImage(src);
  const label = useTranslate(
    description
      ? { id: 'view_image_named', extraProps: { name: description } }
      : { id: 'view_image' },
  );
  if (isMissing) {
    return (
      <Missing style={imageBox({ width, height })}>
        <Translate id="image_not_loaded" />
      </Missing>
    );
  }
  return (
    <Box
      type="button"
      aria-label={label}
      onClick={onClick}
      isLoaded={isLoaded}
      style={imageBox({ width, height })}
    >
      {!isLoaded && <Spinner size={60} />}
      <img
        src={src}
        alt={description}
        onLoad={() => setIsLoaded(true)}
        onError={onError}
        style={{ opacity: isLoaded ? 1 : 0, transition: `opacity ${duration} ${ease}` }}
      />
    </Box>
  );
}

const Missing = styled(MissingImage)`
  display: flex;
  margin: 0 auto;
`;

const Box = styled('button', {
  shouldForwardProp: (name) => name !== 'isLoaded',
})<{ isLoaded: boolean }>`
  position: relative;
  display: block;
  margin: 0 auto;
  padding: 0;
  width: ${({ isLoaded }) => (isLoaded ? 'fit-content' : '100%')};
  max-width: 100%;
  border: 0;
  border-radius: 0.375rem;
  overflow: hidden;
  background: ${({ isLoaded, theme }) => (isLoaded ? 'none' : theme.color.neutral[100])};
  cursor: pointer;

  img {
    display: block;
    max-width: 100%;
    height: 100%;
    border-radius: 0.375rem;
    object-fit: contain;
  }
`;
