import { render, screen } from '@testing-library/react';
import { Suspense } from 'react';
import { test, vi } from 'vitest';
import { lazy } from './lazy';

test('a browser that never asks again for a script is reloaded, but not before a retry', async () => {
  vi.stubGlobal('fetch', async () => new Response('', { status: 200 }));
  const Remembered = lazy(async () => {
    throw new TypeError('Failed to fetch dynamically imported module: http://127.0.0.1/a.js');
  });
  render(
    <Suspense>
      <Remembered />
    </Suspense>,
  );
  (await screen.findByRole('button', { name: 'Try again' })).click();
  await screen.findByRole('button', { name: 'Reload' });
});
