export interface Rgb {
  red: number;
  green: number;
  blue: number;
  alpha: number;
}

export interface ColorInfo {
  rgb: Rgb;
  /** The text colour that reads on this background. */
  contrast: string;
  /** "#" and six lower-case digits. */
  hexString: string;
}

const DARK_TEXT = '#333333';
const LIGHT_TEXT = '#ffffff';
const BRIGHT = 125;

const LONG_HEX = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;
const SHORT_HEX = /^#([0-9a-f])([0-9a-f])([0-9a-f])$/i;
const RGB = /^rgba?\(\s*(\d{1,3})\s*,\s*(\d{1,3})\s*,\s*(\d{1,3})\s*(?:,\s*([\d.]+%?)\s*)?\)$/i;

function readRgb(color: string): Rgb | undefined {
  const hex = LONG_HEX.exec(color) ?? SHORT_HEX.exec(color);
  if (hex) {
    const [red = 0, green = 0, blue = 0] = hex
      .slice(1)
      .map((digits) => Number.parseInt(digits.padStart(2, digits), 16));
    return { red, green, blue, alpha: 1 };
  }
  const parts = RGB.exec(color);
  if (!parts) return undefined;
  const [red = 0, green = 0, blue = 0] = parts.slice(1, 4).map(Number);
  const alpha = parts[4] === undefined ? 1 : Number.parseFloat(parts[4]);
  return Math.max(red, green, blue) > 255 ? undefined : { red, green, blue, alpha };
}

/** Reads "#rrggbb", "#rgb" (older stored themes hold it) or an rgb() colour. */
export function getColorInfo(color: string): ColorInfo {
  const rgb = readRgb(String(color).trim());
  if (!rgb) throw new TypeError(`Not a colour: ${color}`);
  const { red, green, blue } = rgb;
  const brightness = Math.round((299 * red + 587 * green + 114 * blue) / 1000);
  const digits = [red, green, blue].map((channel) => channel.toString(16).padStart(2, '0'));
  return {
    rgb,
    contrast: brightness > BRIGHT ? DARK_TEXT : LIGHT_TEXT,
    hexString: `#${digits.join('')}`,
  };
}
