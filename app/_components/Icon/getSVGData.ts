import type { IconDefinition } from 'lib/icons/iconStyle';
import { getColorInfo } from 'lib/theme/colors';

/**
 * An icon as a data URL, for `url('…')` in CSS. It isn't encoded, so it must contain neither "#"
 * nor single quotes.
 */
export function getSVGData({ icon, color }: { icon: IconDefinition; color: string }) {
  const { red, green, blue } = getColorInfo(color).rgb;
  const path = [icon.icon[4]].flat().join('');
  const markup =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">` +
    `<path fill="rgb(${red}, ${green}, ${blue})" d="${path}"/></svg>`;
  return `data:image/svg+xml;utf8,${markup}`;
}
