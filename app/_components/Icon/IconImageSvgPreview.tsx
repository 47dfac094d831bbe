import { DesignedIcon } from './DesignedIcon';
import { IconImagePreview } from './IconImagePreview';
import type { IconBorder, SvgIcon } from './svgIcon';

interface IconImageSvgPreviewProps {
  src?: string | null;
  /** Size in pixels of the image to fetch; the icon renders at half of it. */
  size: number;
  loaderSize?: number;
  /** Takes precedence over `src`. */
  svgIcon?: SvgIcon | null;
  /** Shown if the image is missing or broken. */
  fallbackSvgIcon?: SvgIcon | null;
  hasDarkBackground?: boolean;
  border?: IconBorder;
}

/** The icon of a room, badge, plugin or menu item: a designed one, or else an image. */
export function IconImageSvgPreview(props: IconImageSvgPreviewProps) {
  const { svgIcon, size, src, fallbackSvgIcon, border = 'round', ...loader } = props;
  const appearance = { ...loader, size: size / 2, border };
  if (svgIcon) return <DesignedIcon svgIcon={svgIcon} {...appearance} />;
  return <IconImagePreview src={src} fallbackSvgIcon={fallbackSvgIcon} {...appearance} />;
}
