/*
 * Throws below `Router` and expects the outer `ErrorBoundary` to show its button, which works only
 * if the route's own error component rethrows what the router caught.
 */
import { render, screen } from '@testing-library/react';
import { ErrorBoundary } from 'lib/ui';
import { expect, test, vi } from 'vitest';
import { Router } from './history';

function Broken(): never {
  throw new Error('broken');
}

test('a screen that throws during render shows the error page', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  render(
    <ErrorBoundary showReloadButton>
      <Router>
        <Broken />
      </Router>
    </ErrorBoundary>,
  );
  expect(await screen.findByRole('button', { name: 'Reload' })).toBeDefined();
});
