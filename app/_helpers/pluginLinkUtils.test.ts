import { DEFAULT_PLUGIN_SERVER } from 'lib/config';
import { beforeEach, expect, test, vi } from 'vitest';
import { setCookie, setMainDomain } from './auth/utils';
import { getOpenedUrl, getPluginUrl, isLinkAddress, openSSOLink } from './pluginLinkUtils';

const home = 'https://acme.example';
const user = { id: 7, email: 'jun@acme.example' };

beforeEach(() => {
  setMainDomain(home);
  setCookie('shared_key', 'shared');
  setCookie('session_key', 'session');
});

type Link = Parameters<typeof getPluginUrl>[0];

const links: [what: string, link: Link, url: string][] = [
  ['a lone slash is dropped', { baseUrl: 'https://a.example/' }, 'https://a.example'],
  [
    "the organisation's server gets the session keys, replacing any in the link",
    { baseUrl: `${home}/x?shared_key=old&a=b%20c`, sendSession: true, includeSessionKey: true },
    `${home}/x?shared_key=shared&a=b%20c&session_key=session`,
  ],
  [
    'other servers do not',
    { baseUrl: `${home}.evil.example/x`, sendSession: true, includeSessionKey: true },
    `${home}.evil.example/x`,
  ],
  [
    'member fields are added, and parameters for missing fields removed',
    {
      baseUrl: 'https://a.example/x?who=me&phone=1',
      params: [
        { name: 'who', value: 'email' },
        { name: 'phone', value: 'phone' },
      ],
      user,
    },
    'https://a.example/x?who=jun%40acme.example',
  ],
  [
    "the app's hash replaces the link's",
    { baseUrl: 'https://a.example/x#a', deepLink: true, history: { location: { hash: '#b' } } },
    'https://a.example/x#b',
  ],
  [
    'values are encoded by RFC 3986; inherited fields and unnamed parameters vanish',
    {
      baseUrl: "https://me:pw@a.example/?q=it's+(1*2)~",
      params: [
        { name: 'c', value: 'constructor' },
        { name: '', value: 'id' },
      ],
      user,
    },
    'https://a.example?q=it%27s%20%281%2A2%29~',
  ],
  [
    'the default plugin server gets a key, and a given key wins over the stored one',
    { baseUrl: DEFAULT_PLUGIN_SERVER, sendSession: true, sharedKey: 'given' },
    `${DEFAULT_PLUGIN_SERVER}?shared_key=given`,
  ],
  [
    'a link typed without its scheme leaves the app',
    { baseUrl: 'www.tea.example:8080/menu' },
    'https://www.tea.example:8080/menu',
  ],
  ['a host may have umlauts', { baseUrl: 'käse.example' }, 'https://xn--kse-qla.example'],
  ['a path stays on this server', { baseUrl: '/a.b/menu' }, `${window.location.origin}/a.b/menu`],
  ['a javascript: URL is rejected', { baseUrl: 'javascript:%0aalert(1)' }, ''],
];

test.each(links)('%s', (_, link, url) => expect(getPluginUrl(link)).toBe(url));

test.each([
  ['', 'https://a.example/x?q=%23#/menu'],
  ['#b', 'https://a.example/x?q=%23#b'],
])('a link is opened with its own hash if the app has "%s"', (hash, url) => {
  const link = { baseUrl: 'https://a.example/x?q=%23#/menu', deepLink: true };
  expect(getOpenedUrl({ ...link, history: { location: { hash } } })).toBe(url);
});

function respondWith(response: unknown) {
  vi.spyOn(XMLHttpRequest.prototype, 'setRequestHeader').mockReturnValue();
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
    const responseText = { value: JSON.stringify(response) };
    Object.defineProperties(this, { status: { value: 200 }, responseText });
    for (const type of ['load', 'loadend']) this.dispatchEvent(new ProgressEvent(type));
  });
}

test.each([
  ['https://tea.example/menu', true],
  ['tea.example', true],
  ['/rooms/2', true],
  ['sales portal', false],
  ['javascript:alert(1)', false],
])('whether the typed URL "%s" leads to a page: %s', (url, isComplete) =>
  expect(isLinkAddress(url)).toBe(isComplete),
);

test('an SSO link submits the form that the server describes, over HTTPS', async () => {
  const sent: string[] = [];
  vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (
    this: HTMLFormElement,
  ) {
    const values = [...new FormData(this).values()].map(String);
    sent.push(this.action, this.method, this.target, ...values);
  });
  respondWith({ url: 'http://pay.example/in?a=1#b', post_params: { submit: 'yes', token: 'abc' } });
  await openSSOLink({ src: `${home}/form`, submitType: 'POST', target: 'frame' });
  expect(sent).toEqual(['https://pay.example/in?a=1', 'post', 'frame', 'yes', 'abc']);

  expect(document.forms).toHaveLength(0);

  for (const response of ['', { url: 'javascript:alert(1)' }]) {
    respondWith(response);
    await expect(openSSOLink({ src: `${home}/form` })).rejects.toThrow('Unable to authenticate');
  }
});
