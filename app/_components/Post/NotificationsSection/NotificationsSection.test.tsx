import { fireEvent, screen } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { usePostContextState } from '../PostContext/PostContext';
import { PostContextProvider } from '../PostContext/PostContextProvider';
import NotificationsSection from './NotificationsSection';

const Policy = () => <output>{usePostContextState().notifyPolicy}</output>;

const section = (roomId: number | null) => (
  <PostContextProvider mode="add">
    <NotificationsSection roomId={roomId} />
    <Policy />
  </PostContextProvider>
);

test('notifying everyone is for room owners, and is dropped on moving to another room', async () => {
  const { control, render } = await signInAs('kwabena');
  const roomIdOf = (room: string) => control.colleague('ada').publishPost({ room }).roomId;
  const policy = () => screen.getByText(/^(standard|silent|allMembers)$/).textContent;

  const { rerender } = render(section(roomIdOf('Glassworks')));
  fireEvent.click(await screen.findByRole('radio', { name: 'Notify everyone in the room' }));
  expect(policy()).toBe('allMembers');

  rerender(section(roomIdOf('Ideas')));
  expect(policy()).toBe('standard');
  fireEvent.click(screen.getByRole('checkbox', { name: 'Don’t notify anyone' }));
  expect(policy()).toBe('silent');
});
