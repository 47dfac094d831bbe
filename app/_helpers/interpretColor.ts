import { getColorInfo } from 'lib/theme/colors';

/** Any colour that the browser knows, a name too, as the digits or rgb() that it draws with. */
function asDrawn(color: string) {
  const canvas = document.createElement('canvas').getContext('2d');
  if (!canvas) return color;
  canvas.fillStyle = color;
  return canvas.fillStyle;
}

/** A colour's channels, its hex form and the text colour that reads on it. */
export function interpretColor(color: string) {
  try {
    return getColorInfo(color);
  } catch {
    return getColorInfo(asDrawn(color));
  }
}
