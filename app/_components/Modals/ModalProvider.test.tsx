import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { history, Router } from 'app/_helpers/history';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { renderThemed } from 'app/testing/renderThemed';
import { expect, it, vi } from 'vitest';
import { useModal } from './ModalContext';
import type { ModalOptions } from './ModalOptions';
import { ModalProvider } from './ModalProvider';
import { ModalType } from './ModalType';

const onRender = vi.fn();

interface PageProps extends ModalOptions {
  content: React.ReactNode;
}

/** A page with a button, which opens a dialog. */
function Page({ content, ...frame }: PageProps) {
  const { openModal } = useModal();
  onRender();
  return (
    <button
      type="button"
      onClick={() => openModal(ModalType.information, frame, { paragraphs: [content] })}
    >
      open
    </button>
  );
}

function More() {
  const { openModal } = useModal();
  return (
    <button
      type="button"
      onClick={() => openModal(ModalType.information, { title: 'Second' }, { paragraphs: [] })}
    >
      more
    </button>
  );
}

function Broken(): never {
  throw new Error('broken');
}

function UnsavedForm() {
  useUnsavedWork(true);
  return <input />;
}

const renderPage = (page: React.ReactNode) => renderThemed(<ModalProvider>{page}</ModalProvider>);

/** Waits for the lazy-loaded body, however slow the machine is. */
const bodyFetched = () => act(() => vi.dynamicImportSettled());

it('moves the focus into each dialog and back, without re-rendering consumers', async () => {
  renderPage(<Page title="First" content={<More />} />);
  const opener = screen.getByText('open');
  opener.focus();
  fireEvent.click(opener);
  await bodyFetched();
  const first = await screen.findByRole('dialog', { name: 'First' });
  await waitFor(() => expect(document.activeElement).toBe(first));

  const more = await screen.findByText('more');
  more.focus();
  onRender.mockClear();
  fireEvent.click(more);
  const second = await screen.findByRole('dialog', { name: 'Second' });
  await waitFor(() => expect(document.activeElement).toBe(second));
  expect(onRender).not.toHaveBeenCalled();

  fireEvent.keyDown(second, { key: 'Escape' });
  expect(document.activeElement).toBe(more);
  fireEvent.keyDown(first, { key: 'Escape' });
  expect(document.activeElement).toBe(opener);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('can still be closed after its body has crashed', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  renderPage(<Page permanent fullScreen content={<Broken />} />);
  fireEvent.click(screen.getByText('open'));
  await bodyFetched();
  await screen.findByRole('alert');
  fireEvent.click(within(screen.getByRole('dialog')).getByRole('button'));
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('asks before a screen closes with unsaved work in a permanent dialog of its own', async () => {
  const ask = vi.fn(() => () => {});
  renderPage(
    <Router getUserConfirmation={ask}>
      <ModalProvider>
        <Page permanent content={<UnsavedForm />} />
      </ModalProvider>
    </Router>,
  );
  fireEvent.click(screen.getByText('open'));
  await bodyFetched();
  await screen.findByRole('textbox');
  act(() => void history.push('/next'));
  expect(ask).toHaveBeenCalledOnce();
});
