import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { CoverIconType, iconTypeToIconNameMap } from './CoverIconType';

interface CoverProps {
  coverUrl?: string | null;
  type?: CoverIconType;
  selected?: boolean;
  /** Rendered size in CSS pixels. */
  size?: number;
}

/** A row's cover image, falling back to an icon for its type. */
export function Cover({
  coverUrl,
  type = CoverIconType.discussion,
  selected = false,
  size = 64,
}: CoverProps) {
  const { derivedSecondary, derivedSecondaryText, neutral, primary } = useTheme().color;
  return (
    <IconImageSvgPreview
      src={coverUrl}
      size={2 * size}
      border="square"
      fallbackSvgIcon={{
        name: iconTypeToIconNameMap[type] ?? iconTypeToIconNameMap.discussion,
        backgroundColor: selected ? derivedSecondary : neutral[50],
        color: selected ? derivedSecondaryText : readableOn(neutral[50], primary),
      }}
    />
  );
}
