/*
 * Builds a PNG from a signature and three chunks: header, compressed pixels and an empty end
 * marker. Pixels must hold three bytes each, row by row from the top.
 */
import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
const TRUE_COLOUR = 2;
const DIFFERENCE_FROM_ABOVE = 2;
const BYTES_PER_PIXEL = 3;

/** Encodes RGB pixel rows as a PNG. */
export function encodePNG(width: number, height: number, pixels: Uint8Array): Buffer {
  // The last three bytes stay zero: standard compression, standard filtering, no interlacing.
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, TRUE_COLOUR], 8);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(filtered(width, height, pixels), { level: 1 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** PNG's "Up" filter: each row is stored as its difference from the previous one. */
function filtered(width: number, height: number, pixels: Uint8Array): Uint8Array {
  const row = width * BYTES_PER_PIXEL;
  const out = new Uint8Array(height * (row + 1));
  for (let y = 0, at = 0; y < height; y++) {
    out[at++] = DIFFERENCE_FROM_ABOVE;
    for (let i = y * row; i < (y + 1) * row; i++) {
      // Bytes wrap modulo 256: 10 below 20 is stored as 246, and 20 + 246 wraps back to 10. The
      // first row has nothing above it and is stored as is.
      out[at++] = (pixels[i] ?? 0) - (pixels[i - row] ?? 0);
    }
  }
  return out;
}

/**
 * The length counts the data alone, while the checksum covers name and data.
 */
function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}
