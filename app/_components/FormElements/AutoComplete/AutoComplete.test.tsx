import { fireEvent, screen } from '@testing-library/react';
import * as media from 'app/_helpers/hooks/useMobileDesktopMedia';
import { renderAs } from 'app/testing/renderAs';
import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { AutoComplete } from './AutoComplete';

const tags = ['a', 'b', 'c'].map((tag) => getSearchHashtagEntity({ tag }));

test('at the limit nothing can be typed, and Backspace removes only the last entry', async () => {
  const onStateChange = vi.fn();
  await renderAs(
    'jun',
    <AutoComplete
      multiple
      limitSelectOption={3}
      options={tags}
      defaultValue={tags}
      onStateChange={onStateChange}
    />,
  );
  const field = await screen.findByRole<HTMLInputElement>('combobox');
  fireEvent.change(field, { target: { value: 'x' } });
  expect(field.value).toBe('');

  fireEvent.keyDown(field, { key: 'Backspace' });
  expect(onStateChange.mock.calls).toEqual([[tags.slice(0, 2)]]);
});

function RerenderingParent() {
  const [placeholder, setPlaceholder] = useState('');
  return (
    <>
      <button type="button" onClick={() => setPlaceholder('Choose')}>
        Rerender
      </button>
      <AutoComplete multiple options={tags} placeholder={placeholder} />
    </>
  );
}

test('the open list keeps its scroll position when its parent re-renders', async () => {
  await renderAs('jun', <RerenderingParent />);
  fireEvent.mouseDown(await screen.findByRole('combobox'));
  const list = await screen.findByRole('listbox');
  list.scrollTop = 50;
  fireEvent.click(screen.getByRole('button', { name: 'Rerender' }));
  await screen.findByPlaceholderText('Choose');
  expect(list.scrollTop).toBe(50);
});

test('an open list is only called empty once a search has been answered', async () => {
  const picker = (options?: []) => <AutoComplete async options={options} />;
  const { rerender } = await renderAs('jun', picker());
  const field = await screen.findByRole('combobox');
  const shown = () => screen.getByRole('option').textContent;
  fireEvent.mouseDown(field);
  await screen.findByRole('option');
  expect(shown()).toBe('Searching...');
  rerender(picker([]));
  expect(shown()).toBe('No Options');
  fireEvent.change(field, { target: { value: 'Ada' } });
  expect(shown()).toBe('Searching...');
  rerender(picker([]));
  expect(shown()).toBe('No Options');
});

test('on a phone, the second half of a double tap opens no picker', async () => {
  const phone = { type: 'mobile', isMobile: true, isTablet: false, isDesktop: false } as const;
  vi.spyOn(media, 'useMobileDesktopMedia').mockReturnValue(phone);
  await renderAs('jun', <AutoComplete label="Tags" options={tags} />);
  const opener = await screen.findByRole('button', { name: 'Tags' });
  fireEvent.click(opener, { detail: 2 });
  expect(screen.queryByRole('dialog')).toBeNull();
  fireEvent.click(opener, { detail: 1 });
  await screen.findByRole('dialog');
});
