import { expect, test } from 'vitest';
import type { ChatMessage } from '../ChatMessage';
import { groupMessages, signalsNewMessage } from './groupMessages';

/** "a299*" is a message by member a at second 299, edited. */
const messagesOf = (text: string) =>
  (text.match(/\S+/g) ?? []).map(
    (word) =>
      ({
        user: { id: word.charCodeAt(0) },
        timestamp: Number.parseInt(word.slice(1), 10),
        editedTimestamp: word.endsWith('*') ? 1 : null,
      }) as ChatMessage,
  );

test.each([
  ['a0 a299 a300', [2, 1]],
  ['a0 b10 a20', [1, 1, 1]],
  ['a0 a1* a2', [1, 1, 1]],
])('%s forms groups of %j', (text, sizes) => {
  expect(groupMessages(messagesOf(text)).map(({ messages }) => messages.length)).toEqual(sizes);
});

test('only a group that changed gets a new identity', () => {
  const messages = messagesOf('a0 b1 b2');
  const [before, after] = [groupMessages(messages.slice(0, 2)), groupMessages(messages)];
  expect(after.map((group, index) => group === before[index])).toEqual([true, false]);
});

test.each([
  ['a5', 'a5 a6', true],
  ['a5', 'a5 b6', true],
  ['a5', 'a1 b2 a5', false],
  ['', 'a5', false],
])('from "%s" to "%s" the signal is %s', (before, after, expected) => {
  const [previous, current] = [groupMessages(messagesOf(before)), groupMessages(messagesOf(after))];
  expect(signalsNewMessage(previous, current)).toBe(expected);
});
