import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';
import { DesignedIcon } from './DesignedIcon';
import { IconPlaceholder } from './IconPlaceholder';
import { iconCorners } from './iconCorners';
import type { IconBorder, SvgIcon } from './svgIcon';

interface IconImagePreviewProps {
  src?: string | null;
  /** Pixels as drawn. */
  size: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
  /** Stands in for an image that is missing or broken; without it, the app's own icon does. */
  fallbackSvgIcon?: SvgIcon | null;
  loaderSize?: number;
}

/** An image icon, under a placeholder until it's there. */
export function IconImagePreview({ src, size, fallbackSvgIcon, ...look }: IconImagePreviewProps) {
  const { app_icon_url } = useAppSettings();
  const [current, setCurrent] = useState(src);
  const [broken, setBroken] = useState<string>();
  const [isCovered, setIsCovered] = useState(true);
  // An address that goes away for a moment, as during a reload, leaves its image standing.
  if (src && src !== current) setCurrent(src);

  const hasFailed = !current || current === broken;
  const address = useImageCrop({ src: hasFailed ? app_icon_url : current, crop: true, size });
  const uncover = () => setIsCovered(false);

  if (hasFailed && fallbackSvgIcon) {
    return <DesignedIcon svgIcon={fallbackSvgIcon} size={size} {...look} />;
  }
  const { border, hasDarkBackground } = look;
  return (
    <Frame className="icon-image-preview" border={border} style={{ width: size, height: size }}>
      {address && (
        <img
          src={address}
          alt=""
          onLoad={uncover}
          onError={hasFailed ? uncover : () => setBroken(current)}
        />
      )}
      {address && isCovered && (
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
