import { expect, test } from 'vitest';
import { recogniseVideo } from './videos';

const YOUTUBE = 'youtube abcdefghi-_';

test.each([
  ['https://www.youtube.com/watch?list=x&v=abcdefghi-_', YOUTUBE],
  ['http://youtube.com/embed/abcdefghi-_?start=3', YOUTUBE],
  ['https://m.youtube.com/v/abcdefghi-_', YOUTUBE],
  ['https://youtu.be/abcdefghi-_?t=3', YOUTUBE],
  ['https://youtu.be/abc', undefined],
  ['https://www.youtube.com/@abcdefghi-_', undefined],
  ['https://youtube.evil.example/watch?v=abcdefghi-_', undefined],
  ['javascript:"https://youtu.be/abcdefghi-_"', undefined],
  ['https://vimeo.com/123', 'vimeo 123'],
  ['https://player.vimeo.com/video/123?h=x', 'vimeo 123'],
  ['https://vimeo.com/channels/tea/123', 'vimeo 123'],
  ['https://vimeo.com/groups/tea/videos/123', 'vimeo 123'],
  ['https://vimeo.com/album/123', undefined],
  ['https://vimeo.com.evil.example/123', undefined],
])('%s', (url, video) => {
  const found = recogniseVideo(url);
  expect(found && `${found.provider} ${found.id}`).toBe(video);
});
