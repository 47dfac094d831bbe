import type { ImageSize } from './store/files';

/** The dimensions of a PNG, GIF or JPEG, read from its header. Undefined for other files. */
export function imageSize(bytes: Buffer): ImageSize | undefined {
  if (bytes.length < 24) return undefined;
  const start = bytes.toString('latin1', 0, 4);
  if (start === '\x89PNG') return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  if (start === 'GIF8') return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) };
  return start.startsWith('\xff\xd8') ? jpegSize(bytes) : undefined;
}

/** Baseline, extended and progressive frames. */
const FRAME_MARKERS = [0xffc0, 0xffc1, 0xffc2];

function jpegSize(bytes: Buffer): ImageSize | undefined {
  for (let at = 2; at + 9 <= bytes.length; at += 2 + bytes.readUInt16BE(at + 2)) {
    if (FRAME_MARKERS.includes(bytes.readUInt16BE(at))) {
      return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
    }
  }
  return undefined;
}
