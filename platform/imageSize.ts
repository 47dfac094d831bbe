import type { ImageSize } from './store/files';

interface Picture extends ImageSize {
  /** More than one if it is animated. */
  frames: number;
}

/**
 * The size of a PNG, GIF, JPEG, WebP, AVIF, HEIC or BMP and the number of its frames, without decoding it.
 * Undefined for other files, such as a text that begins like a picture. Icons have at most 256 pixels a
 * side.
 */
export function readPicture(bytes: Buffer): Picture | undefined {
  if (bytes.length < 26) return undefined;
  const start = bytes.toString('latin1', 0, 12);
  if (start.startsWith('\x89PNG\r\n\x1a\n')) return readPNG(bytes);
  if (/^GIF8[79]a/.test(start)) return readGIF(bytes);
  if (isJPEG(bytes)) return readJPEG(bytes);
  if (start.startsWith('RIFF') && start.endsWith('WEBP')) return readWebP(bytes);
  if (start.slice(4, 8) === 'ftyp') return readHEIF(bytes);
  return start.startsWith('BM') ? readBMP(bytes) : undefined;
}

export const isJPEG = (bytes: Buffer) => bytes.toString('latin1', 0, 3) === '\xff\xd8\xff';

export function imageSize(bytes: Buffer): ImageSize | undefined {
  const { width, height } = readPicture(bytes) ?? {};
  return width && height ? { width, height } : undefined;
}

const still = (width: number, height: number): Picture => ({ width, height, frames: 1 });

function readPNG(bytes: Buffer): Picture {
  const picture = still(bytes.readUInt32BE(16), bytes.readUInt32BE(20));
  let frames = 0;
  for (let at = 8; at + 8 <= bytes.length; at += 12 + bytes.readUInt32BE(at)) {
    if (bytes.toString('latin1', at + 4, at + 8) === 'fcTL') frames++;
  }
  return { ...picture, frames: Math.max(1, frames) };
}

/** Browsers enlarge a picture that is smaller than its first frame. */
function readGIF(bytes: Buffer): Picture | undefined {
  const picture = { ...still(bytes.readUInt16LE(6), bytes.readUInt16LE(8)), frames: 0 };
  const byteAt = (at: number) => bytes[at] ?? 0;
  const afterColours = (at: number) =>
    at + 1 + (byteAt(at) & 0x80 ? 3 * 2 ** ((byteAt(at) & 7) + 1) : 0);
  const afterData = (start: number) => {
    let at = start;
    while (byteAt(at)) at += 1 + byteAt(at);
    return at + 1;
  };
  let at = afterColours(10) + 2;
  while (at + 10 <= bytes.length) {
    if (byteAt(at) === 0x21) at = afterData(at + 2);
    else if (byteAt(at) === 0x2c) {
      picture.width = Math.max(picture.width, bytes.readUInt16LE(at + 5));
      picture.height = Math.max(picture.height, bytes.readUInt16LE(at + 7));
      picture.frames++;
      at = afterData(afterColours(at + 9) + 1);
    } else break;
  }
  return picture.frames ? picture : undefined;
}

function readJPEG(bytes: Buffer): Picture | undefined {
  let at = 2;
  while (at + 9 <= bytes.length) {
    const marker = bytes.readUInt16BE(at);
    // Decoders skip what stands between two segments.
    if (marker <= 0xff00 || marker === 0xffff) at++;
    else if (marker === 0xff01 || (marker >= 0xffd0 && marker <= 0xffd8)) at += 2;
    else if (marker >= 0xffc0 && marker <= 0xffcf && ![0xffc4, 0xffc8, 0xffcc].includes(marker))
      return still(bytes.readUInt16BE(at + 7), bytes.readUInt16BE(at + 5));
    else at += 2 + bytes.readUInt16BE(at + 2);
  }
  return undefined;
}

function readWebP(bytes: Buffer): Picture | undefined {
  const kind = bytes.toString('latin1', 12, 16);
  if (kind === 'VP8L') {
    const bits = bytes.readUInt32LE(21);
    return still((bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1);
  }
  if (bytes.length < 30) return undefined;
  if (kind === 'VP8 ')
    return still(bytes.readUInt16LE(26) & 0x3fff, bytes.readUInt16LE(28) & 0x3fff);
  if (kind !== 'VP8X') return undefined;
  let frames = 0;
  for (let at = 12; at + 8 <= bytes.length; ) {
    if (bytes.toString('latin1', at, at + 4) === 'ANMF') frames++;
    const length = bytes.readUInt32LE(at + 4);
    at += 8 + length + (length % 2);
  }
  const [width, height] = [bytes.readUIntLE(24, 3) + 1, bytes.readUIntLE(27, 3) + 1];
  return { width, height, frames: Math.max(1, frames) };
}

/** Each part states its size: the picture, its tiles, a thumbnail, and the track of an animation. */
function readHEIF(bytes: Buffer): Picture | undefined {
  if (!/avi[fs]|hei[cx]/.test(bytes.toString('latin1', 8, Math.min(bytes.readUInt32BE(0), 200))))
    return;
  const picture = still(0, 0);
  const numberAt = (at: number) => (at + 4 <= bytes.length ? bytes.readUInt32BE(at) : 0);
  const grow = (width: number, height: number) => {
    picture.width = Math.max(picture.width, width);
    picture.height = Math.max(picture.height, height);
  };
  for (let at = 0, length = 0; at + 8 <= bytes.length; at += length) {
    length = numberAt(at);
    if (length === 1) length = numberAt(at + 8) * 2 ** 32 + numberAt(at + 12);
    if (length < 8) length = bytes.length - at;
    if (!['meta', 'moov'].includes(bytes.toString('latin1', at + 4, at + 8))) continue;
    const box = bytes.subarray(at, at + length);
    for (const part of placesOf('ispe', box))
      grow(numberAt(at + part + 8), numberAt(at + part + 12));
    for (const part of placesOf('tkhd', box)) {
      const end = at + part - 4 + numberAt(at + part - 4);
      grow(numberAt(end - 8) >>> 16, numberAt(end - 4) >>> 16);
    }
    for (const part of placesOf('stsz', box))
      picture.frames = Math.max(picture.frames, numberAt(at + part + 12));
  }
  return picture;
}

function* placesOf(name: string, box: Buffer) {
  for (let at = box.indexOf(name); at >= 0; at = box.indexOf(name, at + 4)) yield at;
}

function readBMP(bytes: Buffer): Picture | undefined {
  const headerLength = bytes.readUInt32LE(14);
  // No text has such a small number here, and no bitmap a larger one.
  if (headerLength > 124) return undefined;
  if (headerLength === 12) return still(bytes.readUInt16LE(18), bytes.readUInt16LE(20));
  // A negative height means that the first row is at the top.
  return still(Math.abs(bytes.readInt32LE(18)), Math.abs(bytes.readInt32LE(22)));
}
