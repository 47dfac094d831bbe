/*
 * Walks a one-file list through removing, replacing and restoring a file, and checks at each stage
 * whether the file input and the restore buttons are there. The steps build on each other: each
 * one starts from the list that the previous one left.
 */
import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { InFlightAttachmentsContextProvider } from '../../InFlightAttachments/InFlightAttachmentsContext';
import { PostMode } from '../../PostContext/types';
import FileAttachmentsAddEditMode from './FileAttachmentsAddEditMode';
import { translateFileIntoFileItem } from './FileItem';

test('a new file takes the place of the only one, once that is removed', async () => {
  const saved: Partial<Attachment> = { id: 1, name: 'old.txt', extension: 'txt' };
  const fileItems = translateFileIntoFileItem([saved]);
  const { container } = await renderAs(
    'jun',
    <InFlightAttachmentsContextProvider mode={PostMode.edit}>
      <FileAttachmentsAddEditMode maxFiles={1} fileItems={fileItems} />
    </InFlightAttachmentsContextProvider>,
  );
  // Looked up anew on each call, since the input comes and goes with the free place.
  const chooser = () => container.querySelector('input[type=file]');
  const remove = async (name: string) => {
    fireEvent.click(await screen.findByRole('button', { name: `Options for ${name}` }));
    fireEvent.click(screen.getByRole('button', { name: `Remove ${name}` }));
  };

  // The saved file fills the single place, so there is nothing to choose with.
  expect(chooser()).toBeNull();
  await remove('old.txt');
  fireEvent.change(chooser() as Element, { target: { files: [new File(['a'], 'new.txt')] } });
  await screen.findByRole('button', { name: 'Options for new.txt' });
  expect(chooser()).toBeNull();
  expect(screen.queryByTitle('Restore old.txt')).toBeNull();

  // With both files removed the place is free again, and either could be restored. Restoring the
  // old one fills it, which hides the new one's restore button.
  await remove('new.txt');
  fireEvent.click(screen.getByTitle('Restore old.txt'));
  expect(chooser()).toBeNull();
  expect(screen.queryByTitle('Restore new.txt')).toBeNull();
});
