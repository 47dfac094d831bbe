// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { setCookie, setMainDomain } from './auth/utils';
import { getPluginUrl, openSSOLink } from './pluginLinkUtils';

const home = 'https://acme.example';
const user = { id: 7, email: 'jun@acme.example' };

beforeEach(() => {
  setMainDomain(home);
  setCookie('shared_key', 'shared');
  setCookie('session_key', 'session');
});

type Link = Parameters<typeof getPluginUrl>[0];

const links: [what: string, link: Link, address: string][] = [
  ['a lone slash is dropped', { baseUrl: 'https://a.example/' }, 'https://a.example'],
  [
    'the own server learns the session, in place of what stood there',
    { baseUrl: `${home}/x?shared_key=old&a=b%20c`, sendSession: true, includeSessionKey: true },
    `${home}/x?shared_key=shared&a=b%20c&session_key=session`,
  ],
  [
    'others do not',
    { baseUrl: `${home}.evil.example/x`, sendSession: true, includeSessionKey: true },
    `${home}.evil.example/x`,
  ],
  [
    'fields of the member come along, and what the record lacks goes',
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
    "the client's fragment takes the place of the link's own",
    { baseUrl: 'https://a.example/x#a', deepLink: true, history: { location: { hash: '#b' } } },
    'https://a.example/x#b',
  ],
  ['a script is no page', { baseUrl: 'javascript:%0aalert(1)' }, ''],
];

test.each(links)('%s', (_, link, address) => expect(getPluginUrl(link)).toBe(address));

function answerWith(answer: unknown) {
  vi.spyOn(XMLHttpRequest.prototype, 'setRequestHeader').mockReturnValue();
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
    const responseText = { value: JSON.stringify(answer) };
    Object.defineProperties(this, { status: { value: 200 }, responseText });
    this.onload?.(new ProgressEvent('load'));
  });
}

test('signing on sends the form that the server describes, encrypted', async () => {
  const sent: string[] = [];
  vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (
    this: HTMLFormElement,
  ) {
    const values = [...new FormData(this).values()].map(String);
    sent.push(this.action, this.method, this.target, ...values);
  });
  answerWith({ url: 'http://pay.example/in?a=1', post_params: { submit: 'yes', token: 'abc' } });
  await openSSOLink({ src: `${home}/form`, submitType: 'POST', target: 'frame' });
  expect(sent).toEqual(['https://pay.example/in?a=1', 'post', 'frame', 'yes', 'abc']);

  answerWith('');
  await expect(openSSOLink({ src: `${home}/form` })).rejects.toThrow('Unable to authenticate');
});
