interface Rgb {
  red: number;
  green: number;
  blue: number;
  alpha: number;
}

interface ColorInfo {
  rgb: Rgb;
  /** A text colour that is readable on this background. */
  contrast: string;
  /** "#" and six lower-case digits. */
  hexString: string;
}

const DARK_TEXT = '#333333';
const LIGHT_TEXT = '#ffffff';
/** Up to this brightness, of 255, light text reads better. */
const DARKISH = 125;

const LONG_HEX = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;
const SHORT_HEX = /^#([0-9a-f])([0-9a-f])([0-9a-f])$/i;
const RGB = /^rgba?\(\s*(\d{1,3})\s*,\s*(\d{1,3})\s*,\s*(\d{1,3})\s*(?:,\s*([\d.]+)\s*)?\)$/i;

type Channels = [red: number, green: number, blue: number];

const toHex = (channels: Channels) =>
  `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

function readColor(color: string): Rgb | null {
  const short = SHORT_HEX.exec(color);
  const digits = short
    ? short.slice(1).map((digit) => digit + digit)
    : LONG_HEX.exec(color)?.slice(1);
  if (digits) {
    const [red, green, blue] = digits.map((pair) => Number.parseInt(pair, 16)) as Channels;
    return { red, green, blue, alpha: 1 };
  }
  const parts = RGB.exec(color);
  if (!parts) return null;
  const [red, green, blue] = parts.slice(1, 4).map(Number) as Channels;
  return Math.max(red, green, blue) > 255
    ? null
    : { red, green, blue, alpha: Number(parts[4] ?? 1) };
}

/** Reads "#rrggbb", an rgb() colour, or the "#rgb" that some stored themes hold. */
export function getColorInfo(color: string): ColorInfo {
  const rgb = readColor(color);
  if (!rgb) throw new TypeError(`Not a colour: ${color}`);
  const { red, green, blue } = rgb;
  const brightness = Math.round((299 * red + 587 * green + 114 * blue) / 1000);
  return {
    rgb,
    contrast: brightness > DARKISH ? DARK_TEXT : LIGHT_TEXT,
    hexString: toHex([red, green, blue]),
  };
}

/** Each text matches in one way only, or a long one that is no colour would take minutes. */
const CSS_COLOR = /^(#[0-9a-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/]+(deg[\d\s.,%/]*)?\))$/i;

/** Whether a stored text is a colour and nothing else, and so can't add rules to a style sheet. */
export const isCSSColor = (text: unknown): text is string =>
  typeof text === 'string' && CSS_COLOR.test(text);

/** Whether `getColorInfo` can read a stored text. */
export const isReadableColor = (text: unknown): text is string =>
  typeof text === 'string' && readColor(text) !== null;

/** Whether a background needs light text. False for anything that isn't a colour. */
export const isDarkColor = (color: unknown) =>
  isReadableColor(color) && getColorInfo(color).contrast === LIGHT_TEXT;

function blend(color: string, target: 0 | 255, share: number) {
  const { red, green, blue } = getColorInfo(color).rgb;
  const move = (channel: number) => Math.round(channel + (target - channel) * share);
  return toHex([move(red), move(green), move(blue)]);
}

/** The colour moved towards white by a share from 0 to 1. */
export const lighten = (color: string, share: number) => blend(color, 255, share);

/** The colour moved towards black by a share from 0 to 1. */
export const darken = (color: string, share: number) => blend(color, 0, share);
