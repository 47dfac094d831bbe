import { fireEvent, screen, waitFor } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { SharedRoomList } from './SharedRoomList';

test('lists the rooms shared with a member, and opens one', async () => {
  await renderAs('jun', <SharedRoomList userId={1} />);
  fireEvent.click(await screen.findByRole('link', { name: 'Glassworks' }));
  await waitFor(() => expect(history.location.pathname).toBe('/rooms/3'));
  expect(screen.queryByText('Town shop')).toBeNull();
});
