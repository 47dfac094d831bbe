/*
 * Checks which events an edit applies to after a repeat rule is added and taken back. A small host
 * component keeps the rule and prints the mode from the post context, and the test picks options
 * as a user would.
 */
import { fireEvent, screen } from '@testing-library/react';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { dayjs } from 'app/_helpers/dayjs';
import { renderAs } from 'app/testing/renderAs';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useState } from 'react';
import { expect, test } from 'vitest';
import type { RecurringRule } from './RecurringRule';
import { Repeat } from './Repeat';

/**
 * Must be rendered inside the provider, from which both `Repeat` and the printed mode read.
 */
function Event() {
  // Starts without a rule in both cases, so they differ in the saved post alone.
  const [recurring, setRecurring] = useState<RecurringRule | 'none'>('none');
  return (
    <>
      <Repeat
        startDatetime={dayjs.utc('2099-05-05')}
        timeZone="UTC"
        recurring={recurring}
        onChange={setRecurring}
        onStartDateTimeChange={() => {}}
      />
      <p>Edits {usePostContextState().eventEditMode}</p>
    </>
  );
}

/**
 * Both queries wait, as the options appear after the list has opened.
 */
async function choose(name: RegExp) {
  fireEvent.mouseDown(await screen.findByRole('combobox', { name: /Repeat/ }));
  fireEvent.click(await screen.findByRole('option', { name }));
}

test.each([
  ['a single event', false, 'only_one'],
  ['a series', true, 'all'],
])('taking back the rule of %s', async (_, isRecurring, mode) => {
  // Just the fields that this test relies on, hence the cast.
  const savedPost = { id: 1, recurring: { isRecurring } } as KnownPost;
  await renderAs(
    'ada',
    <PostContextProvider mode={PostMode.add} savedPost={savedPost}>
      <Event />
    </PostContextProvider>,
  );
  await choose(/^Daily/);
  // Makes sure the first choice has taken effect; otherwise the final check could pass on a mode
  // that never changed.
  await screen.findByText('Edits all');
  await choose(/^Does not repeat/);
  // The pattern finds the paragraph in whatever mode it shows, so a failure prints the actual
  // mode.
  expect(screen.getByText(/^Edits/).textContent).toBe(`Edits ${mode}`);
});
