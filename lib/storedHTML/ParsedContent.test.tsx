import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ParsedContent, type StoredContent } from './ParsedContent';
import { parseContent } from './parseContent';

/**
 * Links to the page's own host count as internal, because it is also passed as `appDomainName`.
 */
const host = window.location.host;
const YOUTUBE = 'https://youtu.be/abcdefghijk';

function renderContent(textContent: string, content: Partial<StoredContent> = {}) {
  const app = {
    appDomainName: host,
    onInlineMentionClick: vi.fn(),
    onHashtagClick: vi.fn(),
    onInternalLinkClick: vi.fn(),
    // Answers at once for every room, and each room has folder 7, so names are there on the first
    // render.
    useRoomHook: ({ roomId }: { roomId: number }) => ({
      loading: false,
      data: { name: `Room ${roomId}`, folders: [{ id: 7, name: 'Folder 7' }] },
    }),
    // Post 1 never finishes loading, which keeps its chip in the loading state; other posts have a
    // title at once.
    usePostHook: ({ postId }: { postId: number }) => ({
      loading: postId === 1,
      data: postId === 1 ? null : { content: { title: `Post ${postId}` } },
    }),
  };
  const { container } = render(<ParsedContent textContent={textContent} {...content} {...app} />);
  const players = [...container.querySelectorAll('iframe')].map(({ title }) => title);
  return { app, container, players };
}

test('video players are appended once each, or replace their URL inline', () => {
  const text = `<p>${YOUTUBE} ${YOUTUBE}</p><a href="https://vimeo.com/12">film</a>`;
  // The text names the YouTube video twice and Vimeo once, in an anchor, yet each gets one player.
  expect(renderContent(text, { shouldEmbedLinks: 'append' }).players).toEqual([
    'YouTube Video',
    'Vimeo Video',
  ]);
  expect(
    renderContent(text, { shouldEmbedLinks: 'append', hideVimeoEmbeds: true }).players,
  ).toEqual(['YouTube Video']);
  // Inline, both occurrences of the bare URL become players, while the anchor stays a link.
  expect(renderContent(text, { shouldEmbedLinks: 'inline' }).players).toEqual([
    'YouTube Video',
    'YouTube Video',
  ]);
  // Without a mode the URLs must remain plain text, not even links.
  const { players, container } = renderContent(text);
  expect(players).toEqual([]);
  expect(container.querySelector('p')?.innerHTML).toBe(`${YOUTUBE} ${YOUTUBE}`);
});

test('internal links show the name of their target and navigate within the app', () => {
  const paths = [
    '/rooms/3-x',
    '/rooms/3?folder=7',
    '/rooms/3/posts/1',
    '/posts/2-y',
    '/search?q=x',
  ];
  const { app } = renderContent(paths.map((path) => `http://${host}${path}`).join(' '), {
    shouldEmbedLinks: 'append',
  });
  // The search path has no room, folder or post to look up, so its chip shows the path without the
  // query. Trimming removes the space between the spinner and its phrase.
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent?.trim())).toEqual([
    'Room 3',
    'Folder 7',
    'Loading post...',
    'Post 2',
    '/search',
  ]);
  fireEvent.click(screen.getByText('Folder 7'));
  expect(app.onInternalLinkClick).toHaveBeenCalledWith({
    pathName: '/rooms/3',
    queryString: '?folder=7',
  });
});

// The limit concerns names only: link 101 is still a chip, but shows its path instead of calling
// for room data.
test('looks up the names of at most 100 links', () => {
  const urls = Array.from({ length: 101 }, (_, index) => `http://${host}/rooms/${index + 1}`);
  renderContent(urls.join(' '), { shouldEmbedLinks: 'append' });
  const names = screen.getAllByRole('link').map(({ textContent }) => textContent);
  expect(names.slice(-2)).toEqual(['Room 100', '/rooms/101']);
});

test('mentions and hashtags are buttons, anchors keep their text, external ones open a tab', () => {
  // Records the calls and keeps a real window from opening.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const { app } = renderContent(
    '<p>Ask <span class="fr-deletable fr-tribute">\n\t@jun\n\t</span>&nbsp;#tea</p><a class="fr-primary" href="/rooms/3">here</a> <a href="https://a.example/">there #x</a>',
  );
  for (const { name, role } of [
    { role: 'button', name: '@jun' },
    { role: 'button', name: '# tea' },
    { role: 'link', name: 'here' },
    { role: 'link', name: 'there #x' },
  ])
    fireEvent.click(screen.getByRole(role, { name }));
  // The button's accessible name is trimmed, but the callback gets the mention's text with its
  // original whitespace.
  expect(app.onInlineMentionClick).toHaveBeenCalledWith('\n\t@jun\n\t');
  expect(app.onHashtagClick).toHaveBeenCalledWith('tea');
  expect(app.onInternalLinkClick).toHaveBeenCalledWith({ pathName: '/rooms/3', queryString: '' });
  // Comparing all calls also proves that the internal link opened no tab.
  expect(open.mock.calls).toEqual([['https://a.example/', '_blank']]);
});

const FILE = { id: 42, url: '/42.png', typeSpecificProps: { width: 800, height: 600 } };

// The file is 800 by 600, so a width of 400px gives a height of 400 × 600 / 800 = 300. With only a
// height, the width is left to the ratio. Attachment 43 is not in the list, so its image loses its
// source and has no ratio. An image that is no attachment takes its ratio from its own attributes.
test.each([
  [
    '<img src="INLINE_IMAGE:42" style="width: 400px;">',
    { src: '/42.png', width: '400px', height: 'auto', aspectRatio: '400 / 300' },
  ],
  [
    '<a href="/x"><img src="INLINE_IMAGE:42"></a>',
    { src: '/42.png', width: '800px', height: 'auto', aspectRatio: '800 / 600' },
  ],
  [
    '<img src="INLINE_IMAGE:42" style="height: 60px;">',
    { src: '/42.png', width: '', height: '60px', aspectRatio: '800 / 600' },
  ],
  [
    '<img src="INLINE_IMAGE:43" style="width: 50%;">',
    { src: null, width: '50%', height: '', aspectRatio: '' },
  ],
  [
    '<img src="/wide.png" width="900" height="300">',
    { src: '/wide.png', width: '', height: 'auto', aspectRatio: '900 / 300' },
  ],
])('an image reserves its space before loading and keeps its ratio: %s', (html, expected) => {
  const image = renderContent(html, { inlineAttachments: [FILE] }).container.querySelector('img');
  const { width, height, aspectRatio } = image?.style ?? {};
  expect({ src: image?.getAttribute('src'), width, height, aspectRatio }).toEqual(expected);
});

// The rows run in order of precedence: the author's text, then the note, then the file name. An
// empty `alt` counts as none, and a name like the last one is not used as a description.
test.each([
  ['alt="Tea"', { note: 'Kettle' }, 'Tea'],
  ['', { note: 'Kettle' }, 'Kettle'],
  ['alt=""', { name: 'kettle.png' }, 'kettle.png'],
  ['alt=""', { name: '0b9c2f4e-77' }, ''],
])('an image is described by its author, its caption or its file: %s %o', (alt, file, expected) => {
  const html = `<img src="INLINE_IMAGE:42" ${alt}>`;
  const { container } = renderContent(html, { inlineAttachments: [{ ...FILE, ...file }] });
  expect(container.querySelector('img')?.alt).toBe(expected);
});

// HTML and attachment id are the same both times, so a cache that looked at these alone would
// return the first URL twice.
test('cached content picks up a changed image URL', () => {
  const sources = ['/42.png', '/renewed.png'].map((url) =>
    renderContent('<img src="INLINE_IMAGE:42">', { inlineAttachments: [{ ...FILE, url }] })
      .container.querySelector('img')
      ?.getAttribute('src'),
  );
  expect(sources).toEqual(['/42.png', '/renewed.png']);
});

test('preserves line breaks, code and whitespace between words', () => {
  const { container } = renderContent(
    'one\ntwo\n\nthree<b>a</b>\n<i>b</i><pre><code>a\n\n  <b>#b</b>\n</code></pre>',
  );
  // The three breaks come from the newlines in the bare text. The one between `b` and `i` stays
  // whitespace, and those in the code block stay as they are.
  expect(container.querySelectorAll('br')).toHaveLength(3);
  expect(container.textContent).toBe('onetwothreea\nba\n\n  #b\n');
  // `#b` looks like a hashtag, but inside code it must not become a button.
  expect(screen.queryByRole('button')).toBeNull();
});

// Spreading an array this long into a call can exceed the engine's argument limit and throw a
// RangeError. Parsing alone is enough to show that, so nothing is rendered.
test('accepts a text with more lines than a function takes arguments', () => {
  expect(() => parseContent(`a${'\n'.repeat(150_000)}b`)).not.toThrow();
});

test('a browser need not order the letters of a text that turns at each of them', () => {
  const shuffled = (html: string) => renderContent(html).container.querySelector('bdo');
  // Hebrew and Latin letters alternate here, so the direction turns at every letter. The next text
  // is longer but turns only at its last word, which shows that length alone does not bring in the
  // `bdo`.
  expect(shuffled(`<p>${'א a '.repeat(3000)}</p>`)).not.toBeNull();
  expect(shuffled(`<p>${'תה ירוק, או שחור. '.repeat(3000)}tea</p>`)).toBeNull();
});
