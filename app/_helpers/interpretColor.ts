import { getColorInfo } from 'lib/theme/colors';

/** Normalises any CSS colour, including named ones, to hex or rgb() by means of a canvas. */
function normalizeColor(color: string) {
  const canvas = document.createElement('canvas').getContext('2d');
  if (!canvas) return color;
  canvas.fillStyle = color;
  return canvas.fillStyle;
}

/** A colour's channels, its hex form and a text colour that is readable on it. */
export function interpretColor(color: string) {
  try {
    return getColorInfo(color);
  } catch {
    return getColorInfo(normalizeColor(color));
  }
}
