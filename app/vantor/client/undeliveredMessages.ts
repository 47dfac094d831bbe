import type { FieldReadFunction, Reference } from '@apollo/client';

type References = readonly Reference[];

interface List<Item> {
  messages: readonly Item[];
}

/**
 * Reads a chat's list with the member's undelivered copies last. They are a nested list, so that
 * the cache reuses its result for the others, which may be thousands: flatten before use.
 */
export const withUndelivered: FieldReadFunction<List<Reference>, List<Reference | References>> = (
  list,
  { args, readField, toReference },
) => {
  const outbox = toReference({ __typename: 'ChatOutbox', id: args?.roomId });
  const copies = readField<Reference[]>('messages', outbox);
  return list && copies ? { ...list, messages: [list.messages, copies] } : list;
};
