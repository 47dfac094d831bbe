/*
 * Checks that a click on the copy button shows the toast only if copying worked.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { PreFormattedWithCopy } from './PreFormattedWithCopy';

test('only a successful copy is announced', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The first call fails and later ones succeed, so the first click must stay silent and the
  // second must announce.
  document.execCommand = vi.fn().mockReturnValueOnce(false).mockReturnValue(true);
  await renderAs('jun', <PreFormattedWithCopy text="secret" />);
  const copy = await screen.findByRole('button', { name: /copy/i });
  fireEvent.click(copy);
  expect(screen.queryByText('Copied to clipboard!')).toBeNull();
  fireEvent.click(copy);
  expect(screen.queryByText('Copied to clipboard!')).not.toBeNull();
});
