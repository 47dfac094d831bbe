import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { useUser } from '../vantor/hooks/user/query/useUser';
import { FailureBoundary } from './FailureBoundary';

let isBroken = true;
function Widget() {
  const { data } = useUser();
  if (isBroken) throw new Error('Broken');
  return data && <p>Widget</p>;
}

test('a crash stays inside the boundary, and a retry does not reuse the cached data', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => log.mockRestore());
  const { control } = await renderAs(
    'jun',
    <>
      <p>Neighbour</p>
      <FailureBoundary>
        <Widget />
      </FailureBoundary>
    </>,
  );
  const retry = await screen.findByRole('button', { name: 'Try again' });
  screen.getByText('Neighbour');
  const requests = control.calls('GetMySettings').length;

  isBroken = false;
  fireEvent.click(retry);
  await screen.findByText('Widget');
  expect(control.calls('GetMySettings').length).toBeGreaterThan(requests);
});
