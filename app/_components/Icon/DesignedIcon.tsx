import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled } from 'lib/styling';
import { IconPlaceholder } from './IconPlaceholder';
import { SvgIconPreview } from './SvgIconPreview';
import type { IconBorder, SvgIcon } from './svgIcon';

export interface DesignedIconProps {
  svgIcon: SvgIcon;
  /** Pixels as drawn. */
  size: number;
  /** Pixels of the placeholder, in the middle of the icon's own place. */
  loaderSize?: number;
  border?: IconBorder;
  hasDarkBackground?: boolean;
}

/** A designed icon, or its placeholder while the icon set is on its way. */
export function DesignedIcon({ svgIcon, size, loaderSize, ...look }: DesignedIconProps) {
  const isLoading = useStoredIcon(svgIcon.name, svgIcon.type ?? undefined) === undefined;
  if (!isLoading) return <SvgIconPreview svgIcon={svgIcon} size={size} border={look.border} />;
  return (
    <Place style={{ width: size, height: size }}>
      <IconPlaceholder size={loaderSize ?? size} {...look} />
    </Place>
  );
}

const Place = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
`;
