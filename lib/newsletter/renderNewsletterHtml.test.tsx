/*
 * Checks the newsletter's HTML from the outside: posts go through `renderNewsletterHtml`, and the
 * string that comes back is parsed again and queried. Most tests share one set of settings and the
 * `render` helper, which strips what would make the markup hard to compare. The last two tests
 * call the renderer directly, to examine the style elements and the requests for settings.
 */
import { setCookie } from 'lib/session/keys';
import { setMainDomain } from 'lib/session/mainDomain';
import type { LoadedSettings } from 'lib/settings/types';
import { defaultTheme, type Theme } from 'lib/theme/theme';
import { expect, test, vi } from 'vitest';
import type { NewsletterPost } from './NewsletterPost';
import { renderNewsletterHtml } from './renderNewsletterHtml';

const HOME = 'https://acme.example';
const CDN = 'https://cdn.example';
const app = { domain_name: 'acme.example', app_icon_url: '/icon.png', cdn_url: CDN };

/**
 * Holds just the two parts these tests need, hence the cast. Code that reads another setting gets
 * undefined here.
 */
const settingsWith = (theme: Theme) => ({ app, theme }) as unknown as LoadedSettings;
const settings = settingsWith(defaultTheme);

/**
 * Its id is the 4 in "INLINE_IMAGE:4", and `inline` keeps it out of the list below the text.
 */
const PICTURE = { id: 4, name: 'a.png', url: '/4.png', type: 'image/png', inline: true };

const postWith = (
  content: NewsletterPost['content'],
  user: NewsletterPost['user'] = { displayName: 'Ann Lee' },
): NewsletterPost => ({ id: 7, content, user });

/** The markup without icons and generated class names. */
async function render(post: NewsletterPost) {
  const html = await renderNewsletterHtml({ posts: [post], settings });
  // The parser moves the leading style elements into the head, so the returned body holds markup
  // alone. If rendering failed, the body is empty and the expectations fail.
  const page = new DOMParser().parseFromString(html ?? '', 'text/html');
  for (const icon of page.querySelectorAll('svg')) icon.remove();
  // The prefix is the key of the Emotion cache in `renderStatic`; changing it there breaks this
  // selector.
  for (const element of page.querySelectorAll('[class^="newsletter-"]')) {
    element.removeAttribute('class');
  }
  return page.body;
}

// Each row has a name, the stored HTML and the expected markup. Links to a post on the app's own
// domain lose their address, while the link to b.example keeps it.
test.each([
  [
    'a mention and a hashtag',
    '@jun and #tea',
    '<span>@jun</span> and <span>#<span></span>tea</span>',
  ],
  ['a link to a post', `<a href="${HOME}/posts/3"><b>it</b></a>`, '<a><b>it</b></a>'],
  [
    "a post's URL",
    `${HOME}/posts/3`,
    '<a style="background-image: url(&quot;/icon_15x15.png&quot;);">/posts/3</a>',
  ],
  ['a link', '<a href="https://b.example/">it</a>', '<a href="https://b.example/">it</a>'],
  ['a URL', 'see https://b.example/x', 'see <a href="https://b.example/x">https://b.example/x</a>'],
  ['an inline image', '<img src="INLINE_IMAGE:4">', '<img alt="a.png" src="/4.png">'],
  ['code', '<pre><code>a\n\nb</code></pre>', '<pre><code>a\n\nb</code></pre>'],
  ['line breaks', 'a\nb', 'a<br>b'],
  [
    'hostile markup',
    `<script>a()</script><img src="x" onerror="a()"><form action="/x"><input></form>
    <a href="javascript:a()">b</a><p style="font-family: '</style><script>a()</script>'">c</p>`,
    '<img alt="" src="x"><a>b</a><p>c</p>',
  ],
])('%s in a post', async (_, stored, expected) => {
  const content = { form: { body: { value: stored } }, attachments: [PICTURE] };
  const body = (await render(postWith(content))).querySelector('.fr-view > div');
  // Drops whitespace between tags only, so the line break inside the hostile row doesn't count,
  // but those within the code sample do.
  expect(body?.innerHTML.replace(/>\s+</g, '><').trim()).toBe(expected);
});

test('a video URL becomes its player', async () => {
  const content = { form: { body: { value: 'https://youtu.be/abcdefghijk' } } };
  const player = (await render(postWith(content))).querySelector('iframe');
  expect(player?.src).toContain('https://www.youtube.com/embed/abcdefghijk');
});

test('files that are not embedded are listed, and link to the post', async () => {
  // One file for each case: the embedded picture is left out, the PDF has no type and so gets no
  // preview, and the second image gets one. Sizes are printed unchanged, so 2048 has no unit.
  const attachments = [
    PICTURE,
    { id: 5, name: 'plan.pdf', url: '/5.pdf', size: 2048 },
    { id: 6, name: 'b.png', url: '/6.png', type: 'image/png', size: '1 kB' },
  ];
  const page = await render(postWith({ title: 'Tea &amp; &lt;b&gt;cake', attachments }));
  expect(page.querySelector('a')?.outerHTML).toBe(
    `<a href="${HOME}/posts/7" target="_blank" rel="noreferrer">` +
      '<div><div><span>plan.pdf - 2048</span></div></div>' +
      '<div><img alt="" src="/6.png"><div><span>b.png - 1 kB</span></div></div></a>',
  );
  expect(page.querySelector('span')?.textContent).toBe('Tea & <b>cake');
  expect(page.querySelectorAll('hr')).toHaveLength(2);

  // The single match is the closing rule: with nothing to list, there is neither a dashed rule nor
  // a link.
  const withoutFiles = await render(postWith({ attachments: [PICTURE] }));
  expect(withoutFiles.querySelectorAll('hr, a')).toHaveLength(1);
});

test('an author has a resized photo or coloured initials', async () => {
  // The photo lies on the configured CDN, and the size goes before the extension: me.jpeg becomes
  // me_80c80.jpeg.
  const avatarSrc = `${CDN}/me.jpeg`;
  const photo = (await render(postWith({}, { avatarSrc }))).querySelector('img');
  expect(photo?.src).toBe(`${CDN}/me_80c80.jpeg`);
  const initials = (await render(postWith({}))).querySelector('td td div');
  expect(initials?.outerHTML).toBe('<div style="background: rgb(109, 154, 53);">AL</div>');
});

test('the result brings its styles, which no theme can break out of, and leaves the page alone', async () => {
  // The font family ends up in the box's styles, where it would close the style element if
  // `renderStatic` didn't escape it.
  const family = 'x</style><script>a()</script>';
  const theme = { ...defaultTheme, font: { family, style: 'normal' } };
  const before = document.documentElement.outerHTML;
  const html = await renderNewsletterHtml({ posts: [], settings: settingsWith(theme) });
  // The second style element is matched loosely, so this pattern alone would also accept a script
  // that broke out of it. The next expectation rules that out.
  expect(html).toMatch(
    /^<style>@charset "UTF-8";[^<]+<\/style> <style>.*max-width:600px.*<\/style> <div><div class="[\w-]+"><\/div><\/div>$/s,
  );
  expect(html).not.toContain('</script>');
  expect(document.documentElement.outerHTML).toBe(before);
});

test("without settings, it fetches them, and only the organisation's server gets the session", async () => {
  setCookie('session_key', 'mine');
  setCookie('shared_key', 'mine-shared');
  setMainDomain(HOME);
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const open = vi.spyOn(XMLHttpRequest.prototype, 'open');
  const setHeader = vi.spyOn(XMLHttpRequest.prototype, 'setRequestHeader');
  // Fails each request at once, without a network. It is a `function` because `this` must be the
  // request that dispatches the events.
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
    for (const type of ['error', 'loadend']) this.dispatchEvent(new ProgressEvent(type));
  });
  const getsKeys = async (apiBaseUrl: string) => {
    // Forgets the headers of the previous call, whose session key would otherwise be found again.
    setHeader.mockClear();
    expect(await renderNewsletterHtml({ posts: [], apiBaseUrl })).toBeUndefined();
    expect(open).toHaveBeenLastCalledWith('GET', `${apiBaseUrl}/app_settings.json`);
    return setHeader.mock.calls.some(([name]) => name === 'x-ostel-session-key');
  };
  expect(await getsKeys(HOME)).toBe(true);
  // This host begins with the organisation's whole address, so comparing prefixes would wrongly
  // send it the keys.
  expect(await getsKeys('https://acme.example.evil.example')).toBe(false);
  expect(log).toHaveBeenCalledTimes(2);
  expect(await renderNewsletterHtml({ posts: [] })).toContain('max-width:600px');
});
