import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { useMailedReport } from './useMailedReport';

function Download({ request }: { request: () => unknown }) {
  const { openDownloadReport } = useMailedReport();
  return (
    <button type="button" onClick={() => openDownloadReport(request)}>
      Download
    </button>
  );
}

test('a large report is requested once, for the typed address, without waiting', async () => {
  const request = vi.fn(() => new Promise(() => {}));
  await renderAs('jun', <Download request={request} />);
  fireEvent.click(await screen.findByText('Download'));
  const address = await screen.findByDisplayValue(/^jun@/, {}, { timeout: 10_000 });
  fireEvent.change(address, { target: { value: 'a@b' } });
  fireEvent.keyDown(address, { keyCode: 13 });
  await screen.findByText(/incomplete/);
  fireEvent.change(address, { target: { value: 'a@b.example' } });
  fireEvent.keyDown(address, { keyCode: 13 });
  fireEvent.keyDown(address, { keyCode: 13 });
  await screen.findByText(/being generated/);
  expect(request.mock.calls).toEqual([['a@b.example']]);
});
