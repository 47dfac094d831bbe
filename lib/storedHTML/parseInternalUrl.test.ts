import { expect, test } from 'vitest';
import { parseInternalUrl } from './parseInternalUrl';

test.each([
  ['https://tea.example/rooms/12-general', { kind: 'room', roomId: 12 }],
  ['https://tea.example/loops/5', { kind: 'room', roomId: 5 }],
  ['https://tea.example/rooms/12/posts/345-title', { kind: 'post', postId: 345 }],
  ['https://tea.example/rooms/12-general?folder=7', { kind: 'folder', roomId: 12, folderId: 7 }],
  ['http://localhost:3000/rooms/1', { kind: 'room', roomId: 1 }],
  ['https://tea.example/rooms/new', undefined],
  ['https://tea.example/posts/345Wonderful', undefined],
  ['https://tea.example/search?q=x', undefined],
])('%s', (url, target) => {
  const { pathname, search } = new URL(url);
  expect(parseInternalUrl(url, 'tea.example')).toEqual({
    pathName: pathname,
    queryString: search,
    target,
  });
});

test('a URL is internal if its host matches, with or without the port', () => {
  const isInternal = (url: string, domain?: string) => Boolean(parseInternalUrl(url, domain));
  expect(isInternal('http://tea.example:8080/', 'tea.example:8080')).toBe(true);
  expect(isInternal('http://tea.example:8080/', 'tea.example')).toBe(true);
  expect(isInternal('http://tea.example:9090/', 'tea.example:8080')).toBe(false);
  expect(isInternal('https://tea.example.evil.example/', 'tea.example')).toBe(false);
  expect(isInternal('mailto:ada@tea.example', '')).toBe(false);
  expect(isInternal('/rooms/3', window.location.host)).toBe(true);
});

test('the path is never protocol-relative', () => {
  const url = parseInternalUrl('https://tea.example/.//evil.example/x', 'tea.example');
  expect(url?.pathName).toBe('/evil.example/x');
});
