/*
 * Renders form fields inside a real post context and checks what passes between the two: input
 * that outlives its editor, values that a field starts with, and values that come from a saved or
 * prefilled post. The date editor is also tested by itself, to see exactly what it reports.
 * Several tests remount a field through a helper, so that whatever shows afterwards must have been
 * kept outside the field.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import DateFieldAddEditMode from '../fieldTypes/DateField/DateFieldAddEditMode';
import { FieldType } from '../fieldTypes/FieldType';
import {
  GlobalAttachmentsContextProvider,
  useGlobalAttachmentContext,
} from '../GlobalAttachments/GlobalAttachmentsContext';
import { usePostContextState } from '../PostContext/PostContext';
import { PostContextProvider } from '../PostContext/PostContextProvider';
import type { PreFilledPost } from '../PostContext/types';
import { PostMode } from '../PostContext/types';
import { FieldComponent } from './FieldComponent';

/**
 * A new key makes React unmount the field and mount a fresh one, which loses the field's own state
 * but not the provider's.
 */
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

const RemoveImage = () => {
  const attachments = useGlobalAttachmentContext();
  return (
    <button type="button" onClick={() => attachments?.onRemoveFile(7)}>
      Remove the image
    </button>
  );
};

/**
 * Waits up to ten seconds rather than the library's usual one, for editors that take a while to
 * appear.
 */
const input = (name: RegExp) =>
  screen.findByRole<HTMLInputElement>('textbox', { name }, { timeout: 10_000 });

// The label is a column of its own because the metadata editor is found by 'Name', not by the
// field's label 'Day'.
test.each([
  ['metadata', /^Name/, 'Water'],
  ['date', /^Day/, '05/05/2099'],
  ['input', /^Day/, 'Friday'],
])('a %s editor keeps unsaved input when it remounts', async (type, label, value) => {
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add}>
      <Remountable name="Day" type={type} />
    </PostContextProvider>,
  );
  // Nothing blurs the input or waits before the remount, so a value that the editor has yet to
  // pass on must survive as well.
  fireEvent.change(await input(label), { target: { value } });
  fireEvent.click(screen.getByText('Remount'));
  expect((await input(label)).value).toBe(value);
});

test('a date from another time zone stays as it was stored while its day does', async () => {
  vi.stubEnv('TZ', 'Asia/Singapore');
  // Noon at UTC-5 is 17:00 UTC, which is already 01:00 on January 16 in Singapore. The editor must
  // still show the 15th, so reading the timestamp in local time is not enough.
  const stored = Date.parse('2099-01-15T12:00-05:00') / 1000;
  const onChange = vi.fn();
  const label = { input: 'Day' };
  await renderAs(
    'ada',
    <DateFieldAddEditMode {...{ name: 'day', label, onChange }} savedValue={stored} />,
  );
  const day = await input(/^Day/);
  expect(day.value).toBe('01/15/2099');
  // Moves to the next day and back again, which gives one call for each step.
  for (const value of ['01/16/2099', '01/15/2099']) fireEvent.change(day, { target: { value } });
  // A newly picked day is reported as local noon. Going back to the 15th must report the stored
  // second itself: noon in Singapore on that day would be 13 hours earlier.
  const noon = Date.parse('2099-01-16T12:00+08:00') / 1000;
  expect(onChange.mock.calls).toEqual([[noon], [stored]]);
  vi.unstubAllEnvs();
});

test('readers who may change a choice find a name on the empty one', async () => {
  const field: FormField = {
    id: 5,
    name: 'state',
    type: 'dropdown',
    label: {},
    editable: true,
    required: false,
    values: ['Open'],
    options: { blankOption: 1, allowInlineEditingBlocks: 1 },
    security: 'all',
  };
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.view} savedPost={{ id: 1 } as KnownPost}>
      <FieldComponent field={field} showReminders={false} />
    </PostContextProvider>,
  );
  const choices = await screen.findAllByRole('button');
  // The order matters: the empty choice comes before the field's only value, and no other button
  // may be there.
  expect(choices.map(({ textContent }) => textContent)).toEqual(['None', 'Open']);
});

// Each editor keeps its picks in records of another shape, so each row builds one that shows the
// given name. The last kind has no separate id.
test.each([
  ['mention', (name: string, id: number) => ({ user_id: id, alias: name })],
  ['dataset_select', (name: string, id: number) => ({ name, value: String(id) })],
  ['prereq_ids', (name: string) => ({ alt_post_id: name })],
])(
  'a %s editor keeps unsaved picks when an image leaves the text and it remounts',
  async (type, record) => {
    const value = [record('Kept', 1), record('Removed', 2)];
    // The key 'Picks' must equal the name of the field rendered below, which is how the saved
    // value is found.
    const savedPost = { id: 1, content: { form: { Picks: { value } } } } as KnownPost;
    await renderAs(
      'ada',
      <PostContextProvider mode={PostMode.add} savedPost={savedPost}>
        <GlobalAttachmentsContextProvider>
          <Remountable name="Picks" type={type} />
          <RemoveImage />
        </GlobalAttachmentsContextProvider>
      </PostContextProvider>,
    );
    await screen.findByText(/Removed/, {}, { timeout: 10_000 });
    // Backspace in the empty search box takes away the last pick, here 'Removed'.
    fireEvent.keyDown(screen.getByRole('combobox'), { key: 'Backspace' });
    fireEvent.click(screen.getByText('Remove the image'));
    fireEvent.click(screen.getByText('Remount'));
    // Comes before the check for absence, which would also pass while the remounted editor is
    // still empty.
    await screen.findByText(/Kept/);
    expect(screen.queryByText(/Removed/)).toBeNull();
  },
);

/** Shows which fields have a value, and whether that counts as a change. */
function Written() {
  const { state, hasUnsavedChanges } = usePostContextState();
  return (
    <output>
      {Object.keys(state.content?.form ?? {}).join()}
      {hasUnsavedChanges() && ' changed'}
    </output>
  );
}

test('what any kind of field starts with is published, but is no change', async () => {
  // Title is left out, and every other type is rendered at once, each field being named after its
  // type.
  const { title: _, ...types } = FieldType;
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add}>
      {Object.values(types).map((type) => {
        // Only the dropdown is given a default, so whatever else is written comes from an editor
        // by itself.
        const options = type === FieldType.dropdown ? { default_value: 'High' } : {};
        const field = { name: type, type, label: { input: type }, values: ['High'], options };
        return <FieldComponent key={type} field={field} showReminders />;
      })}
      <Written />
    </PostContextProvider>,
  );
  const written = () => screen.getByRole('status').textContent;
  await input(/^Name/);
  // An editor that is still loading could write its starting value later, so all must be there
  // before the check.
  await waitFor(() => expect(screen.queryAllByLabelText('Loading...')).toEqual([]));
  // The metadata editor writes a value unasked. The missing ' changed' shows that neither value
  // counts as the author's work.
  expect(written()).toBe('dropdown,metadata');
  fireEvent.change(await input(/^Name/), { target: { value: 'Water' } });
  expect(written()).toBe('dropdown,metadata changed');
});

test('an event starts from the prefilled one, whatever its field is called', async () => {
  // Months count from zero, so 4 is May. The value is local midnight in seconds, and the field
  // that should receive it is called 'when', unlike the key it is stored under.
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
