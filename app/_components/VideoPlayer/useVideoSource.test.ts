import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { useVideoSource } from './useVideoSource';

const engine = vi.hoisted(() => ({
  isSupported: true,
  made: [] as {
    xhrSetup: (request: XMLHttpRequest, url: string) => void;
    fail: (fatal: boolean) => void;
    isGone: boolean;
  }[],
}));

vi.mock('hls.js/light', () => ({
  default: class {
    static Events = { ERROR: 'error' };
    static isSupported = () => engine.isSupported;
    it = { fail: () => {}, isGone: false, xhrSetup: () => {} };
    constructor(config: object) {
      Object.assign(this.it, config);
      engine.made.push(this.it);
    }
    on(_: string, listener: (name: string, error: { fatal: boolean }) => void) {
      this.it.fail = (fatal = true) => listener('error', { fatal });
    }
    loadSource() {}
    attachMedia() {}
    destroy() {
      this.it.isGone = true;
    }
  },
}));

beforeEach(() => Object.assign(engine, { isSupported: true, made: [] }));

const stream = { src: 'https://a.example/list.m3u8', type: 'application/x-mpegURL' };
const file = { src: 'https://a.example/film.mp4' };

function open(sources: { src: string; type?: string }[], files = {}) {
  const video = document.createElement('video');
  const ref = { current: video };
  const hook = renderHook((map) => useVideoSource(ref, sources, map), { initialProps: files });
  return { video, ...hook };
}

test('a stream uses the latest file URLs, and falls back to the plain file', async () => {
  const { video, rerender, unmount } = open([stream, file]);
  await vi.dynamicImportSettled();
  expect(engine.made).toHaveLength(1);
  const [made] = engine.made;
  const requested: string[] = [];
  const request = { open: (_: string, url: string) => requested.push(url) };
  rerender({ '/1.ts': '/1.ts?key=2' });
  for (const url of ['/1.ts', '/2.ts']) {
    made?.xhrSetup(request as unknown as XMLHttpRequest, url);
  }
  expect(requested).toEqual(['/1.ts?key=2', '/2.ts']);

  made?.fail(false);
  expect(video.src).toBe('');
  made?.fail(true);
  expect([video.src, made?.isGone]).toEqual([file.src, true]);
  unmount();
});

test.each([
  ['the plain file', [stream, file], file.src],
  [
    'the stream, if the file is not served over HTTPS',
    [stream, { src: 'http://a.example/film.mp4' }],
    stream.src,
  ],
])('a device without the engine plays %s', async (_, sources, played) => {
  engine.isSupported = false;
  const { video } = open(sources);
  await vi.dynamicImportSettled();
  expect(video.src).toBe(played);
});
