import { DEFAULT_PLUGIN_SERVER } from 'lib/config';
import { ostel } from 'lib/ostel';
import { expect, test, vi } from 'vitest';
import { setCookie, setMainDomain } from './auth/utils';
import { getWirecall } from './wirecall';

test("only the organisation's servers get the session keys", () => {
  setCookie('session_key', 'mine');
  setCookie('shared_key', 'mine-shared');
  setMainDomain('https://acme.example');
  ostel().appSettings = { trusted_plugin_servers: ['https://plugins.example'] };
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(function (this: XMLHttpRequest) {
    for (const type of ['load', 'loadend']) this.dispatchEvent(new ProgressEvent(type));
  });
  const setHeader = vi.spyOn(XMLHttpRequest.prototype, 'setRequestHeader');
  const getsKeys = (path: string, server?: string) => {
    setHeader.mockClear();
    getWirecall(server)
      .get(path)
      .catch(() => {});
    return setHeader.mock.calls.some(([name]) => name === 'x-ostel-session-key');
  };

  expect(getsKeys('/login')).toBe(true);
  expect(getsKeys('/links', 'https://plugins.example')).toBe(true);
  expect(getsKeys(`${DEFAULT_PLUGIN_SERVER}/sign-on`)).toBe(true);
  expect(getsKeys('/links', 'https://plugins.example.evil.example')).toBe(false);
  expect(getsKeys('https://pictures.example/icon.svg')).toBe(false);
});
