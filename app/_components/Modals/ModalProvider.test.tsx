import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ThemeProvider } from 'lib/styling';
import { buildThemeFromSettings } from 'lib/theme/theme';
import { expect, it, vi } from 'vitest';
import { ModalProvider, ModalType, useModal } from '.';

/** What tells a browser that can run the client, and is missing here. */
vi.stubGlobal('ResizeObserver', class {});

const onDraw = vi.fn();

function Page() {
  const { openModal } = useModal();
  onDraw();
  const open = () =>
    openModal(ModalType.information, { title: 'First' }, { paragraphs: [<More key="more" />] });
  return (
    <button type="button" onClick={open}>
      open
    </button>
  );
}

function More() {
  const { openModal } = useModal();
  return (
    <button type="button" onClick={() => openModal(ModalType.groupRooms, { title: 'Second' })}>
      more
    </button>
  );
}

it('leads the focus into each dialog and back, and spares those who only read the context', async () => {
  render(
    <ThemeProvider theme={buildThemeFromSettings({})}>
      <ModalProvider>
        <Page />
      </ModalProvider>
    </ThemeProvider>,
  );

  const opener = screen.getByText('open');
  opener.focus();
  fireEvent.click(opener);
  const first = await screen.findByRole('dialog', { name: 'First' });
  await waitFor(() => expect(document.activeElement).toBe(first));

  const more = await screen.findByText('more');
  more.focus();
  onDraw.mockClear();
  fireEvent.click(more);
  const second = await screen.findByRole('dialog', { name: 'Second' });
  await waitFor(() => expect(document.activeElement).toBe(second));
  expect(onDraw).not.toHaveBeenCalled();

  fireEvent.keyDown(second, { key: 'Escape' });
  expect(document.activeElement).toBe(more);
  fireEvent.keyDown(first, { key: 'Escape' });
  expect(document.activeElement).toBe(opener);
  expect(screen.queryByRole('dialog')).toBeNull();
});
