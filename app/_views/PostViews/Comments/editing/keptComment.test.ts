import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { expect, it } from 'vitest';
import { resume } from './keptComment';

const comment = (body: string, ...files: number[]) => ({
  content: { body, attachments: files.map((id) => ({ id }) as Attachment) },
});

it.each([
  ['saved before the page ended', 'Green mint', 'Mint', 'Green mint'],
  ['not saved any more', 'Green mint', 'M', 'Green mint'],
  ['gone on with elsewhere', 'Green mint', 'Green mint tea', 'Green mint tea'],
  ['rewritten elsewhere', 'Green mint', 'Sage', 'SageGreen mint'],
  ['left alone, and rewritten elsewhere', 'M', 'Sage', 'Sage'],
])('a text that was %s comes back once', (_, own, newest, expected) => {
  const interrupted = { state: comment(own), stored: comment('M'), unanswered: [comment('Mint')] };
  const kept = { mode: 'add', activeCommentId: null, ...interrupted } as const;
  expect(resume(kept, comment(newest)).body).toBe(expected);
});

it('files that were added or removed on either device are', () => {
  const [state, stored] = [comment('Mint', 1, 3), comment('M', 1, 2)];
  const kept = { mode: 'add', activeCommentId: null, state, stored } as const;
  const { body, attachments } = resume(kept, comment('M', 1, 2, 4));
  expect([body, new Set(attachments.map(({ id }) => id))]).toEqual(['Mint', new Set([1, 3, 4])]);
});

it('a file stays whose save has not arrived', () => {
  const [state, stored] = [comment('Mint', 1), comment('Mint')];
  const kept = { mode: 'add', activeCommentId: null, state, stored } as const;
  expect(resume({ ...kept, unanswered: [state] }, stored).attachments).toEqual([{ id: 1 }]);
});
