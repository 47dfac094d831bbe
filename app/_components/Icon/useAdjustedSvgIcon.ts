import { useTheme } from 'lib/styling';
import { useMemo } from 'react';
import type { SvgIcon } from './svgIcon';

/** The icon for a light tile: one without a background of its own turns dark on light. */
export function useAdjustedSvgIcon({ svgIcon }: { svgIcon?: SvgIcon | null }): SvgIcon | null {
  const { neutral } = useTheme().color;
  return useMemo(() => {
    if (!svgIcon) return null;
    if (svgIcon.backgroundColor) return svgIcon;
    return { ...svgIcon, backgroundColor: neutral[50], color: neutral[600] };
  }, [svgIcon, neutral]);
}
