import type { FieldReadFunction, Reference } from '@apollo/client';

/** Reads a chat's list with the undelivered messages last, except those that an event delivered. */
export const withUndelivered: FieldReadFunction<{ messages: readonly Reference[] }> = (
  list,
  { args, readField },
) => {
  const copies = readField<Reference[]>({
    fieldName: 'undeliveredChatMessages',
    args: { roomId: args?.roomId },
  });
  if (!list || !copies) return list;
  const delivered = new Set(list.messages.map((message) => readField('uuid', message)));
  const undelivered = copies.filter((copy) => !delivered.has(readField('uuid', copy)));
  return { ...list, messages: [...list.messages, ...undelivered] };
};
