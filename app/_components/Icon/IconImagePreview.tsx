import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';
import { DesignedIcon } from './DesignedIcon';
import { IconPlaceholder } from './IconPlaceholder';
import { iconCorners } from './iconCorners';
import type { IconBorder, SvgIcon } from './svgIcon';

interface IconImagePreviewProps {
  src?: string | null;
  /** Rendered size in pixels. */
  size: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
  /** Shown if the image is missing or broken. Defaults to the app icon. */
  fallbackSvgIcon?: SvgIcon | null;
  loaderSize?: number;
}

/** An image icon, covered by a placeholder until it has loaded. */
export function IconImagePreview({
  src,
  size,
  fallbackSvgIcon,
  ...appearance
}: IconImagePreviewProps) {
  const { app_icon_url } = useAppSettings();
  const [current, setCurrent] = useState(src);
  const [isCovered, setIsCovered] = useState(true);
  // Keep the last image when `src` is briefly empty, as during a refetch.
  if (src && src !== current) setCurrent(src);

  const own = useImageCrop({ src: current, crop: true, size });
  const appIcon = useImageCrop({ src: app_icon_url, crop: true, size });
  const { isMissing, onError } = useMissingImage(own);
  const hasFailed = !own || isMissing;
  const url = hasFailed ? appIcon : own;
  const uncover = () => setIsCovered(false);

  if (hasFailed && fallbackSvgIcon) {
    return <DesignedIcon svgIcon={fallbackSvgIcon} size={size} {...appearance} />;
  }
  const { border, hasDarkBackground } = appearance;
  return (
    <Frame className="icon-image-preview" border={border} style={{ width: size, height: size }}>
      {url && <img src={url} alt="" onLoad={uncover} onError={hasFailed ? uncover : onError} />}
      {url && isCovered && (
        <Cover>
          <IconPlaceholder {...{ size, border, hasDarkBackground }} />
        </Cover>
      )}
    </Frame>
  );
}

const Frame = styled.div<{ border?: IconBorder }>`
  position: relative;
  flex: none;
  max-width: 100%;
  border-radius: ${iconCorners};
  overflow: hidden;

  img {
    display: block;
    width: 100%;
    height: 100%;
    object-fit: cover;
    -webkit-touch-callout: none;
  }
`;

const Cover = styled.div`
  position: absolute;
  inset: 0;
`;
