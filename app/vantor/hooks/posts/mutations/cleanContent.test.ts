import { expect, test } from 'vitest';
import { cleanContent } from './cleanContent';

test('publishing drops deleted attachments, strips the others and keeps other values', () => {
  const clean = { id: 1, note: 'n', thumbnailUrl: null, required: false, inline: true };
  const files = [
    { ...clean, type: 'image/png', url: '/a.png' },
    { id: 2, type: 'image/png', deleted: true },
  ];
  const people = [{ id: 3, deleted: true }];
  expect(
    cleanContent({
      title: 'A',
      attachments: files,
      form: { files: { value: files }, people: { value: people }, none: { value: [] } },
    }),
  ).toEqual({
    title: 'A',
    attachments: [clean],
    form: {
      files: { name: 'files', value: [clean] },
      people: { name: 'people', value: people },
      none: { name: 'none', value: [] },
    },
  });
});
