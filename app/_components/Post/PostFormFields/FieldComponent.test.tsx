import { fireEvent, screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import type { FormField } from 'app/vantor/hooks/forms';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { PostContextProvider, PostMode } from '../PostContext';
import type { PreFilledPost } from '../PostContext/types';
import { FieldComponent } from './FieldComponent';

function Remountable({ name, type }: Pick<FormField, 'name' | 'type'>) {
  const [key, setKey] = useState(0);
  const field = { name, type, label: { input: name } } as FormField;
  return (
    <>
      <button type="button" onClick={() => setKey(key + 1)}>
        Remount
      </button>
      <FieldComponent key={key} field={field} showReminders={false} />
    </>
  );
}

const input = (name: RegExp) =>
  screen.findByRole<HTMLInputElement>('textbox', { name }, { timeout: 10_000 });

test.each([
  ['metadata', /^Name/, 'Water'],
  ['date', /^Day/, '05/05/2099'],
])('a %s editor keeps unsaved input when it remounts', async (type, label, value) => {
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add}>
      <Remountable name="Day" type={type} />
    </PostContextProvider>,
  );
  fireEvent.change(await input(label), { target: { value } });
  fireEvent.click(screen.getByText('Remount'));
  expect((await input(label)).value).toBe(value);
});

test('an event starts from the prefilled one, whatever its field is called', async () => {
  const value = { allDayChecked: true, start_datetime: new Date(2099, 4, 5).getTime() / 1000 };
  const preFilledPost = { content: { form: { event_datetime: { value } } } } as PreFilledPost;
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add} preFilledPost={preFilledPost}>
      <Remountable name="when" type="event_datetime" />
    </PostContextProvider>,
  );
  expect((await input(/^Event Date/)).value).toBe('05/05/2099');
});
