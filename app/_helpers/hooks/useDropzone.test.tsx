import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { type DropzoneOptions, useDropzone } from './useDropzone';

const photo = new File([], 'photo.PNG', { type: 'image/png' });
const table = new File([], 'members.CSV');
const text = new File([], 'notes.txt', { type: 'text/plain' });

function Zone({
  name,
  children,
  ...options
}: DropzoneOptions & { name: string; children?: React.ReactNode }) {
  const { getRootProps, getInputProps, isDragActive } = useDropzone(options);
  return (
    <div {...getRootProps({ 'aria-label': name })}>
      <input {...getInputProps()} data-testid={name} />
      {isDragActive && 'Drop it here'}
      {children}
    </div>
  );
}

const drag = (files: File[]) => ({ dataTransfer: { files, types: ['Files'] } });

test('a drop passes the accepted files to the innermost dropzone only', () => {
  const [inner, refused, outer] = [vi.fn(), vi.fn(), vi.fn()];
  render(
    <Zone name="outer" onFiles={outer}>
      <Zone name="inner" accept="image/*, .csv" onFiles={inner} onRefused={refused} />
    </Zone>,
  );
  const area = screen.getByRole('button', { name: 'inner' });
  fireEvent.dragEnter(area, drag([]));
  expect(area.textContent).toBe('Drop it here');
  fireEvent.drop(area, drag([photo, text, table]));
  expect(area.textContent).toBe('');
  expect(inner.mock.calls).toEqual([[[photo, table]]]);
  expect(refused.mock.calls).toEqual([[[text]]]);
  expect(outer).not.toHaveBeenCalled();
});

test('a click or a key opens the picker once; selection and cancel are both reported', () => {
  const [onFiles, onCancel] = [vi.fn(), vi.fn()];
  render(<Zone name="files" multiple={false} onFiles={onFiles} onFileDialogCancel={onCancel} />);
  const input = screen.getByTestId('files');
  const open = vi.spyOn(input, 'click');
  const area = screen.getByRole('button', { name: 'files' });
  fireEvent.click(area);
  fireEvent.keyDown(area, { key: 'Enter' });
  expect(open).toHaveBeenCalledTimes(2);
  Object.defineProperty(input, 'files', { value: [photo, text] });
  fireEvent.change(input);
  expect(onFiles.mock.calls).toEqual([[[photo]]]);
  fireEvent(input, new Event('cancel', { bubbles: true }));
  expect(onCancel).toHaveBeenCalledOnce();
});
