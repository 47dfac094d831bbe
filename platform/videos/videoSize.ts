import type { ImageSize } from '../store/files';

const HEADER = 8;
/** A track header ends with a 36-byte display matrix, then width and height as 16.16 numbers. */
const MATRIX_FROM_END = 44;

/** The contents of the MP4 boxes of one type. */
function* boxes(bytes: Buffer, type: string): Generator<Buffer> {
  for (let at = 0; at + HEADER <= bytes.length; ) {
    const short = bytes.readUInt32BE(at);
    const isLong = short === 1 && at + 2 * HEADER <= bytes.length;
    const size = isLong ? Number(bytes.readBigUInt64BE(at + HEADER)) : short;
    if (size < HEADER) return;
    if (bytes.toString('latin1', at + 4, at + HEADER) === type) {
      yield bytes.subarray(at + (isLong ? 2 : 1) * HEADER, at + size);
    }
    at += size;
  }
}

/** The display size of an MP4 or QuickTime video. Undefined for other formats. */
export function videoSize(bytes: Buffer): ImageSize | undefined {
  const [movie] = boxes(bytes, 'moov');
  for (const track of movie ? boxes(movie, 'trak') : []) {
    const [header] = boxes(track, 'tkhd');
    if (!header || header.length < MATRIX_FROM_END) continue;
    const width = header.readUInt16BE(header.length - 8);
    const height = header.readUInt16BE(header.length - 4);
    // Phones store an upright video sideways, with a quarter turn in the matrix.
    const isTurned = header.readInt32BE(header.length - MATRIX_FROM_END) === 0;
    if (width && height) return isTurned ? { width: height, height: width } : { width, height };
  }
  return undefined;
}
