import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import type { Theme } from 'lib/styling';

/** What a new design starts from. */
export const getDefaultSvgIcon = ({ theme: { color } }: { theme: Theme }): SvgIcon => ({
  name: null,
  type: 'regular',
  color: color.neutral[50],
  secondaryColor: color.neutral[100],
  backgroundColor: color.neutral[600],
  spin: false,
});
