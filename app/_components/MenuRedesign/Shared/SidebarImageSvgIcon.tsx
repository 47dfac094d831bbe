import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { useTheme } from 'lib/styling';
import { memo } from 'react';

/** Twice the rendered size. A bare glyph fills only half of its box, so it gets a larger one. */
const sizes = {
  wide: { glyph: 80, other: 48, loader: 24 },
  narrow: { glyph: 96, other: 64, loader: 32 },
};

interface SidebarImageSvgIconProps {
  svgIcon?: SvgIcon | null;
  imgSrc?: string;
  isExpanded: boolean;
}

/** The icon of a menu entry. One without a background of its own takes the colour of the row. */
export const SidebarImageSvgIcon = memo(function SidebarImageSvgIcon({
  svgIcon,
  imgSrc,
  isExpanded,
}: SidebarImageSvgIconProps) {
  const { sidebar } = useTheme().color;
  const { glyph, other, loader } = isExpanded ? sizes.wide : sizes.narrow;
  const isBare = svgIcon && (!svgIcon.backgroundColor || svgIcon.backgroundColor === sidebar);
  return (
    <IconImageSvgPreview
      svgIcon={
        isBare ? { ...svgIcon, backgroundColor: 'transparent', color: 'currentColor' } : svgIcon
      }
      src={imgSrc}
      size={isBare ? glyph : other}
      loaderSize={loader}
      hasDarkBackground
    />
  );
});
