/*
 * Turns a report about a post or comment into one mail for each administrator, after checking what
 * it refers to.
 */
import { requireReportable } from '../posts/comments';
import { visiblePost } from '../posts/readPosts';
import { isAdministrator } from '../store/members';
import type { Resolvers } from './types';

export const contentReports: Resolvers = {
  Mutation: {
    // Reports are mailed to the administrators.
    createUGCReport: (_, { input }, context) => {
      const { store, member } = context;
      // Both checks come before the first mail, so a report that fails either sends nothing.
      if (input.postId) visiblePost(context, input.postId);
      if (input.commentId) requireReportable(context, input.commentId);
      // Nulls are dropped and the rest becomes text, so a `postId` of 7 gives "7". The reporter's
      // id is spread last and cannot be replaced by the input.
      const details = Object.entries({ ...input, reporterId: member.id }).flatMap(
        ([name, value]) => (value === null ? [] : [[name, String(value)]]),
      );
      for (const { emails } of store.members.filter(isAdministrator)) {
        store.mails.push({
          to: emails.find(({ primary }) => primary)?.address ?? '',
          subject: `${member.displayName} reported a ${input.reportType}`,
          values: Object.fromEntries(details),
        });
      }
      return true;
    },
  },
};
