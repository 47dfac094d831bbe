import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled } from 'lib/styling';
import { IconPlaceholder } from './IconPlaceholder';
import { SvgIconPreview } from './SvgIconPreview';
import type { IconBorder, SvgIcon } from './svgIcon';

export interface DesignedIconProps {
  svgIcon: SvgIcon;
  /** Rendered size in pixels. */
  size: number;
  /** Size in pixels of the placeholder, which is centred in the icon's box. */
  loaderSize?: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
}

/** A designed icon, or its placeholder while the icon set loads. */
export function DesignedIcon({ svgIcon, size, loaderSize, ...appearance }: DesignedIconProps) {
  const isLoading = useStoredIcon(svgIcon.name, svgIcon.type ?? undefined) === undefined;
  if (!isLoading)
    return <SvgIconPreview svgIcon={svgIcon} size={size} border={appearance.border} />;
  return (
    <Box style={{ width: size, height: size }}>
      <IconPlaceholder size={loaderSize ?? size} {...appearance} />
    </Box>
  );
}

const Box = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
`;
