import { Glyph } from 'lib/components/Glyph';
import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled, useTheme } from 'lib/styling';
import { isCSSColor } from 'lib/theme/colors';
import { iconCorners } from './iconCorners';
import type { IconBorder, SvgIcon } from './svgIcon';

interface SvgIconPreviewProps {
  svgIcon: SvgIcon;
  /** Pixels. */
  size?: number;
  border?: IconBorder;
}

/** A fill may also be a URL, which would tell a stranger's server who sees the icon. */
const colorOr = (fallback: string, stored?: string | null) =>
  isCSSColor(stored) ? stored : fallback;

/** A designed icon: its glyph in the middle of a coloured box. */
export function SvgIconPreview({ svgIcon, size, border }: SvgIconPreviewProps) {
  const { neutral } = useTheme().color;
  const { name, type, color, secondaryColor, backgroundColor, spin } = svgIcon;
  const icon = useStoredIcon(name, type ?? undefined);
  const isBare = backgroundColor === 'transparent';
  return (
    <Box
      border={border}
      style={{
        width: size ?? '8rem',
        height: size ?? '8rem',
        fontSize: size ? size / 2 : '4rem',
        backgroundColor: colorOr(neutral[600], backgroundColor),
        // High contrast would take the box away, and leave a light glyph on a light page.
        forcedColorAdjust: isBare ? undefined : 'none',
      }}
    >
      {icon && (
        <Glyph
          icon={icon}
          color={colorOr(neutral[50], color)}
          secondaryColor={colorOr(neutral[100], secondaryColor)}
          spin={spin ?? false}
        />
      )}
    </Box>
  );
}

const Box = styled.div<{ border?: IconBorder }>`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  border-radius: ${iconCorners};
`;
