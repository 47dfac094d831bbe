import { render, screen } from '@testing-library/react';
import { ErrorBoundary } from 'lib/ui';
import { expect, test, vi } from 'vitest';
import { Router } from './history';

function Broken(): never {
  throw new Error('broken');
}

test('a screen that fails while it is drawn leaves a page with ways out', async () => {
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
