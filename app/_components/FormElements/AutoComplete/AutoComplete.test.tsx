import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test, vi } from 'vitest';
import { AutoComplete } from './AutoComplete';

test('at the limit nothing can be typed, and Backspace removes only the last entry', async () => {
  const tags = ['a', 'b', 'c'].map((tag) => getSearchHashtagEntity({ tag }));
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
