import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, it, vi } from 'vitest';
import ConfirmActionModalBody from './ConfirmActionModalBody';

it.each([
  ['succeeds', async () => ({ error: undefined }), null],
  ['returns an error', async () => ({ error: new Error('hidden') }), 'Error ocurred'],
  ['throws', async () => Promise.reject(new Error('No connection')), 'No connection'],
  [
    'throws before it starts',
    () => {
      throw new Error('No file');
    },
    'No file',
  ],
])('an action that %s', async (_case, confirmAction, message) => {
  const closeModal = vi.fn();
  renderThemed(
    <ConfirmActionModalBody
      hideLoading
      confirmButtonText="Confirm"
      confirmAction={confirmAction}
      closeModal={closeModal}
    />,
  );
  fireEvent.click(screen.getByText('Confirm'));
  if (message) {
    expect((await screen.findByRole('alert')).textContent).toBe(message);
    expect(closeModal).not.toHaveBeenCalled();
  } else {
    await waitFor(() => expect(closeModal).toHaveBeenCalledOnce());
  }
});

it('shows a failure of the third action in the dialog too', async () => {
  renderThemed(
    <ConfirmActionModalBody
      hideLoading
      thirdButtonText="Delete all"
      thirdAction={() => Promise.reject(new Error('No connection'))}
      closeModal={() => {}}
    />,
  );
  fireEvent.click(screen.getByText('Delete all'));
  expect((await screen.findByRole('alert')).textContent).toBe('No connection');
});

it('confirms nothing with the second half of a double click on its opener', async () => {
  const confirmAction = vi.fn();
  renderThemed(
    <ConfirmActionModalBody
      confirmButtonText="Delete"
      confirmAction={confirmAction}
      closeModal={() => {}}
    />,
  );
  fireEvent.click(screen.getByText('Delete'), { detail: 2 });
  expect(confirmAction).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Delete'), { detail: 1 });
  expect(confirmAction).toHaveBeenCalledOnce();
});
