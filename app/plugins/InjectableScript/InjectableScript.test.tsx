/*
 * Renders the injected scripts for a signed-in member and checks what reaches the document head
 * and the services' global queues. The first test runs with the service URLs as the build has
 * them, the second with a made-up URL for each service. No library really runs, so the queues keep
 * their calls and the load event is dispatched by hand.
 */
import { waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { CONFIG } from 'lib/config';
import { expect, onTestFinished, test, vi } from 'vitest';
import { InjectableScript } from './InjectableScript';

const HOST = 'https://services.example';
const loaded = () =>
  [...document.head.querySelectorAll('script, link')].map(
    (one) => one.getAttribute('src') ?? one.getAttribute('href'),
  );

/** The services only understand `arguments` objects. */
const callsIn = (queue: IArguments[] = []) =>
  queue.map((call) => (Array.isArray(call) ? 'an array' : [...call]));

/**
 * The plugins are registered before the render, so that the first query already finds them.
 */
async function inject(...plugins: unknown[]) {
  const { control, render } = await signInAs('jun');
  for (const options of plugins) control.addPlugin('InjectableScript', options);
  render(<InjectableScript />);
}

test('a service that the build does not name loads nothing', async () => {
  await inject({ type: 'adTaxi', siteId: '1' }, { type: 'skyslope' }, { type: 'googlePixel' });
  // The Google pixel creates `dataLayer` even without an id, so its appearance shows that the lazy
  // content has mounted and its effects have run. Without this wait, the check for no scripts
  // would pass too early.
  await waitFor(() => expect(window.dataLayer).toEqual([]));
  expect(loaded()).toEqual([]);
});

test('each plugin loads its service once and queues its calls', async () => {
  // `CONFIG` is shared, so the original URLs are copied first and put back when the test ends.
  const original = { ...CONFIG.scriptServices };
  onTestFinished(() => void Object.assign(CONFIG.scriptServices, original));
  for (const name of Object.keys(original)) {
    Object.assign(CONFIG.scriptServices, { [name]: `${HOST}/${name}` });
  }
  // `null`, `constructor` and the empty URL must load nothing. The second Facebook pixel must add
  // calls but no second script.
  await inject(
    null,
    { type: 'constructor' },
    { type: 'facebookPixel', pixelId: '1' },
    { type: 'facebookPixel', pixelId: '2' },
    { type: 'facebookPixel', pixelId: '' },
    { type: 'googlePixel', pixelId: 'G-3' },
    { type: 'adTaxi', siteId: '4' },
    { type: 'upscope', upscopeId: '5' },
    { type: 'intercomChat', intercomAppId: '6', email: 'a@b.example', userHash: 'h' },
    { type: 'skyslope', clientId: '7' },
    { type: 'skyslope', clientId: '8' },
    { type: 'genericUrl', url: '' },
  );
  await waitFor(() =>
    expect(loaded().map((url) => url?.replace(HOST, ''))).toEqual([
      '/facebookPixel',
      '/googlePixel?id=G-3',
      '/adTaxi#site=4',
      '/upscope/5.js',
      '/intercomChat/widget/6',
      '/skyslope.css',
      '/skyslope.esm.js',
      '/skyslope.js',
    ]),
  );
  expect(callsIn(window.fbq?.queue)).toEqual([
    ['init', '1'],
    ['track', 'PageView'],
    ['init', '2'],
    ['track', 'PageView'],
  ]);
  expect(callsIn(window.dataLayer)).toEqual([
    ['js', expect.any(Date)],
    ['config', 'G-3'],
  ]);
  const email = expect.stringMatching(/^jun.*@/);
  expect(callsIn(window.Upscope?.q)).toEqual([
    ['init'],
    [
      'updateConnection',
      { uniqueId: email, identities: expect.arrayContaining(['Jun Hoshino', email]) },
    ],
  ]);
  // The second plugin, with client id 8, finds the widget of the first and adds none.
  const widgets = [...document.querySelectorAll('skyslope-widget')];
  expect(widgets.map((widget) => widget.getAttribute('client-id'))).toEqual(['7']);

  // Intercom has no queue, so its global has to exist before the load event triggers the boot
  // call.
  window.Intercom = vi.fn();
  document.querySelector('script[src$="widget/6"]')?.dispatchEvent(new Event('load'));
  const identity = { app_id: '6', email: 'a@b.example', user_hash: 'h' };
  await waitFor(() => expect(window.Intercom).toHaveBeenCalledExactlyOnceWith('boot', identity));
});
