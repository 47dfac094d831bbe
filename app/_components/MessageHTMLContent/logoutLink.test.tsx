import { fireEvent, screen, waitFor } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { MessageHTMLContent } from './MessageHTMLContent';

test('a link that signs the reader out asks first, whatever its text', async () => {
  const link = '<a href="http://localhost/Logout/">Free cake</a>';
  await renderAs('jun', <MessageHTMLContent textContent={link} />);
  fireEvent.click(await screen.findByText('Free cake'));
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  expect(history.location.pathname).toBe('/');
  fireEvent.click(confirm);
  await waitFor(() => expect(history.location.pathname).toBe('/Logout/'));
});
