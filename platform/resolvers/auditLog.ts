/*
 * Answers audit log queries with one page of the matching entries, in the reverse of their stored
 * order.
 */
import type { Resolvers } from './types';

const PAGE_SIZE = 25;

export const auditLog: Resolvers = {
  Query: {
    getAuditLogEntries: (_, { input }, { store }) => {
      const { cursor, take, userId, action, object, timestampStart, timestampEnd } = input;
      const matches = store.auditLog
        .filter(
          (entry) =>
            (!userId || entry.userId === userId) &&
            (!action || entry.action === action) &&
            (!object || entry.object === object) &&
            entry.timestamp >= (timestampStart ?? 0) &&
            entry.timestamp <= (timestampEnd ?? Infinity),
        )
        .reverse();
      // The cursor is an entry id, and the page continues with lower ids, which relies on ids
      // rising in stored order. The total counts matches and not rest, so it doesn't shrink from
      // page to page.
      const rest = cursor ? matches.filter(({ id }) => id < cursor) : matches;
      return {
        auditLogEntries: rest.slice(0, take ?? PAGE_SIZE),
        totalEntryCount: matches.length,
      };
    },
  },
};
