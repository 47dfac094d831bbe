import type { FieldReadFunction, Reference } from '@apollo/client';

/** Reads a chat's list with the member's undelivered copies last. */
export const withUndelivered: FieldReadFunction<{ messages: readonly Reference[] }> = (
  list,
  { args, readField, toReference },
) => {
  const outbox = toReference({ __typename: 'ChatOutbox', id: args?.roomId });
  const copies = readField<Reference[]>('messages', outbox);
  return list && copies ? { ...list, messages: [...list.messages, ...copies] } : list;
};
