/*
 * Runs the first bytes of many formats through `isDrawnEverywhere`. Each file claims to be a JPEG
 * by name and type, so only its content can decide.
 */
import { File as ReadableFile } from 'node:buffer';
import { expect, test } from 'vitest';
import { isDrawnEverywhere } from './drawnPicture';

// The two files with `6d696631` first differ only in the name at byte 16, so a check of the first
// name alone would confuse them.
test.each([
  [true, 'PNG', '89504e470d0a1a0a 0000000d'],
  [true, 'GIF', '474946383961 0100'],
  [true, 'JPEG', 'ffd8ffe1 0a0a'],
  [true, 'WebP', '52494646 0a0a0a0a 57454250'],
  [true, 'BMP', '424d 36000000'],
  [true, 'icon', '00000100 0100'],
  [true, 'AVIF', '0000001c 66747970 61766966 00000000 61766966'],
  [true, 'AVIF that names its family first', '0000001c 66747970 6d696631 00000000 61766966'],
  [false, 'HEIC', '0000001c 66747970 68656963 00000000 6d696631 68656963'],
  [false, 'HEIC that names its family first', '0000001c 66747970 6d696631 00000000 68656963'],
  [false, 'TIFF', '49492a00 08000000'],
  [false, 'JPEG XL', 'ff0a 7fc3'],
  [false, 'JPEG XL in a box', '0000000c 4a584c20 0d0a870a'],
])('it is %s that every browser draws: %s', async (isDrawn, _, hex) => {
  // `Buffer.from` stops at the first character that isn't hex, so the spaces must go.
  const bytes = Buffer.from(hex.replaceAll(' ', ''), 'hex');
  // jsdom's files can't be read.
  const file = new ReadableFile([bytes], 'photo.jpg', { type: 'image/jpeg' }) as unknown as File;
  expect(await isDrawnEverywhere(file)).toBe(isDrawn);
});
