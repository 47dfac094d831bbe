import { waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { useCreateNewsletter } from './mutations/useCreateNewsletter';
import { useDisableNewsletter } from './mutations/useDisableNewsletter';
import { useUpdateNewsletter } from './mutations/useUpdateNewsletter';
import { useAllNewsletters } from './query/useAllNewsletters';
import { useRoomNewsletters } from './query/useRoomNewsletters';

const NEWS = 1;
const OTHER = 2;
const WEEKLY = 1;

test('saved newsletters reach the lists of their rooms, and every list follows a status', async () => {
  const { result, control } = await renderHookAs('ada', () => ({
    all: useAllNewsletters().data,
    news: useRoomNewsletters({ roomId: String(NEWS) }).data,
    other: useRoomNewsletters({ roomId: OTHER }).data,
    ...useCreateNewsletter(),
    ...useUpdateNewsletter({ newsletterId: WEEKLY }),
    ...useDisableNewsletter({ newsletterId: WEEKLY }),
  }));
  const subjects = (list: 'all' | 'news' | 'other') =>
    result.current[list].map(({ subjectText }) => subjectText);
  await waitFor(() => expect(subjects('news')).toHaveLength(1));
  await waitFor(() => expect(subjects('all')).not.toHaveLength(0));

  const [weekly] = result.current.news;
  if (!weekly) throw new Error('The demo has no newsletter');
  const { settings, htmlBodyDesignTemplate } = weekly;
  const input = { settings, htmlBodyDesignTemplate, subjectText: 'New', roomIds: [NEWS] };
  await result.current.createNewsletter(input);
  await waitFor(() => expect(subjects('all')).toContain('New'));
  expect(subjects('news')).toEqual([weekly.subjectText, 'New']);

  await result.current.updateNewsletter({ ...input, subjectText: 'Moved', roomIds: [OTHER] });
  await waitFor(() => expect(subjects('news')).toEqual(['New']));
  expect(subjects('other')).toContain('Moved');

  await result.current.disableNewsletter();
  const isOff = ({ id, status }: typeof weekly) => id === WEEKLY && status !== 'active';
  await waitFor(() => expect(result.current.all.some(isOff)).toBe(true));
  expect(result.current.other.some(isOff)).toBe(true);
  // Once for each room, and once before the creation.
  expect(control.calls('GetRoomNewsletters')).toHaveLength(3);
});
