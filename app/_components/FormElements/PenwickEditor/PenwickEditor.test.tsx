import { act, fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import PenwickEditor from './PenwickEditor';
import type { EditorHandle, PenwickEditorProps } from './PenwickEditorProps';

async function renderEditor(initial: PenwickEditorProps) {
  const ref = createRef<EditorHandle>();
  const onChange = vi.fn();
  const editor = (props: PenwickEditorProps) => (
    <PenwickEditor ref={ref} onChange={onChange} {...initial} {...props} />
  );
  const { rerender, unmount } = await renderAs('jun', editor({}));
  const area = screen.getByRole('textbox');
  return {
    area,
    onChange,
    unmount,
    update: (props: PenwickEditorProps) => rerender(editor(props)),
    type: (text: string) => act(async () => area.lastElementChild?.append(text)),
    flush: () => act(async () => ref.current?.flush()),
  };
}

test('a value is sanitised for display, but only an edit is reported', async () => {
  const value = "<P onclick='a()'>a<br/></P>";
  const { area, onChange, update, flush, unmount } = await renderEditor({ value });
  expect(area.innerHTML).toBe('<p>a<br></p>');
  expect(await flush()).toBe(value);
  update({ value: '<img src=x onerror=a()>' });
  expect(area.innerHTML).toBe('<img src="x">');
  unmount();
  expect(onChange).not.toHaveBeenCalled();
});

test('a text that is too large to be shown as it is can only be read', async () => {
  const value = `${'<i>'.repeat(100)}a`;
  const { area, onChange, type, update, flush } = await renderEditor({ value });
  expect(area.getAttribute('contenteditable')).toBeNull();
  area.append('b');
  expect(await flush()).toBe(value);
  expect(onChange).not.toHaveBeenCalled();
  update({ value: '<p>a</p>' });
  await type('b');
  expect(await flush()).toBe('<p>ab</p>');
});

test('pending text is reported on blur and on unmount, and an empty editor as ""', async () => {
  const { area, onChange, type, unmount } = await renderEditor({ value: '<p>a</p>' });
  await type('b');
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.blur(area);
  area.innerHTML = '<p><br></p>';
  unmount();
  expect(onChange.mock.calls).toEqual([['<p>ab</p>'], ['']]);
});

test('a late echo does not overwrite newer typing', async () => {
  const { type, flush, update } = await renderEditor({ value: '<p>a</p>' });
  for (const letter of 'bc') {
    await type(letter);
    await flush();
  }
  update({ value: '<p>ab</p>' });
  expect(await flush()).toBe('<p>abc</p>');
});

test('a finished upload keeps newer typing, and the image is later removed by its new URL', async () => {
  const onImageRemove = vi.fn();
  const { area, type, flush, update } = await renderEditor({
    value: '<p lang="en"><img src="blob:a"></p>',
    onImageRemove,
  });
  await type('b');
  update({ value: '<p lang="en"><img src="https://a.example/?b&c"></p>' });
  expect(await flush()).toBe('<p><img src="https://a.example/?b&amp;c">b</p>');
  area.querySelector('img')?.remove();
  await flush();
  expect(onImageRemove.mock.calls).toEqual([['https://a.example/?b&c']]);
});

test('a page for the sandboxed iframe is only edited as text', async () => {
  const value = '<htmlcode><script>a()</script>';
  const { area, flush } = await renderEditor({ value });
  expect(area).toHaveProperty('value', value);
  fireEvent.change(area, { target: { value: `${value}b` } });
  expect(await flush()).toBe(`${value}b`);
  expect(document.querySelector('.fr-view script')).toBeNull();
});

test('Enter submits the live text, and a reset drops it without a report', async () => {
  const onEnterPress = vi.fn();
  const { area, onChange, type, flush, update } = await renderEditor({
    value: '<p>a</p>',
    disableEnter: true,
    onEnterPress,
  });
  await type('b');
  fireEvent.keyDown(area, { key: 'Enter', isComposing: true });
  // Safari has ended the composition by then.
  fireEvent.keyDown(area, { key: 'Enter', keyCode: 229 });
  fireEvent.keyDown(area, { key: 'Enter' });
  expect(onEnterPress.mock.calls).toEqual([[expect.anything(), '<p>ab</p>']]);
  update({ resetModel: true });
  expect(await flush()).toBe('');
  expect(onChange).not.toHaveBeenCalled();
});

test('an editor whose caller uploads nothing takes images from the web only', async () => {
  const { area, flush } = await renderEditor({ value: '<p>a</p>' });
  const file = new File(['x'], 'a.png', { type: 'image/png' });
  const web = '<img src="https://a.example/b.png">';
  const html = `<b>b</b><img src="blob:c"><img src="data:image/png;base64,AAAA">${web}`;
  const data = (files: File[], text: string) => ({
    files,
    getData: (type: string) => (type === 'text/html' ? text : ''),
  });
  act(() => {
    fireEvent.paste(area, { clipboardData: data([file], '') });
    fireEvent.paste(area, { clipboardData: data([], html) });
  });
  expect(fireEvent.drop(area, { dataTransfer: data([file], '') })).toBe(false);
  expect((await flush())?.match(/<img[^>]*>/g)).toEqual([web]);
});
