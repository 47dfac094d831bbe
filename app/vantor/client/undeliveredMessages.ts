import type { FieldReadFunction, Reference } from '@apollo/client';

/** Reads a chat's list with the undelivered messages last, except those that an event delivered. */
export const withUndelivered: FieldReadFunction<{ messages: readonly Reference[] }> = (
  list,
  { args, readField, toReference },
) => {
  const outbox = toReference({ __typename: 'ChatOutbox', id: args?.roomId });
  const copies = readField<Reference[]>('messages', outbox);
  if (!list || !copies) return list;
  const delivered = new Set(list.messages.map((message) => readField('uuid', message)));
  const undelivered = copies.filter((copy) => !delivered.has(readField('uuid', copy)));
  return { ...list, messages: [...list.messages, ...undelivered] };
};
