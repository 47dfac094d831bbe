import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { videoSize } from './videoSize';

const video = readFileSync('platform/demo/media/blowing.mp4');

test('reads the size of a video, and none from a truncated or foreign file', () => {
  expect(videoSize(video)).toEqual({ width: 640, height: 360 });
  expect(videoSize(video.subarray(0, video.indexOf('tkhd') + 20))).toBeUndefined();
  expect(videoSize(Buffer.from('not a video at all'))).toBeUndefined();
});
