import { DesignedIcon } from './DesignedIcon';
import { IconImagePreview } from './IconImagePreview';
import type { IconBorder, SvgIcon } from './svgIcon';

interface IconImageSvgPreviewProps {
  src?: string | null;
  /** Pixels of the image to fetch: the icon is drawn at half of it. */
  size: number;
  loaderSize?: number;
  /** Wins over an image. */
  svgIcon?: SvgIcon | null;
  /** Stands in for an image that is missing or broken. */
  fallbackSvgIcon?: SvgIcon | null;
  hasDarkBackground?: boolean;
  border?: IconBorder;
}

/** The icon of a room, badge, plugin or menu item: a designed one, or else an image. */
export function IconImageSvgPreview(props: IconImageSvgPreviewProps) {
  const { svgIcon, size, src, fallbackSvgIcon, border = 'round', ...loader } = props;
  const look = { ...loader, size: size / 2, border };
  if (svgIcon) return <DesignedIcon svgIcon={svgIcon} {...look} />;
  return <IconImagePreview src={src} fallbackSvgIcon={fallbackSvgIcon} {...look} />;
}
