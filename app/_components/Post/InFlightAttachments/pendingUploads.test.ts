import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { expect, it } from 'vitest';
import { type PendingAction, pendingUploads, readyToJoin } from './pendingUploads';

const file = new File([], 'x');
const dropped = [
  { id: 'a', file },
  { id: 'b', file },
  { id: 'field', file, fieldName: 'pictures' },
  { id: 'inline', file, inline: true },
];
/** "a" finishes an upload, "-a" removes it. */
const action = (step: string): PendingAction =>
  step.startsWith('-')
    ? { type: 'removed', ids: [step.slice(1)] }
    : { type: 'finished', id: step, saved: { id: 1 } as Attachment };

it.each([
  ['waits for another field', 'a b -inline', []],
  ['waits for an inline image', 'a b field', []],
  ['joins in drop order', '-inline field b a', ['a', 'b']],
  ['joins when an inline image ends last', 'b a field -inline', ['a', 'b']],
  ['joins when the last open upload is cancelled', 'b field -inline -a', ['b']],
  ['ignores the response to a cancelled upload', '-a a b field -inline', ['b']],
])('%s', (_, steps, joining) => {
  const items = steps.split(' ').map(action).reduce(pendingUploads, dropped);
  expect(readyToJoin(items).map(({ id }) => id)).toEqual(joining);
});
