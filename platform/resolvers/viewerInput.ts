/*
 * Records answers to posts, for the caller or on behalf of another member, and reports on answers
 * and views. Each resolver first fetches the post through a helper that gets the caller's context,
 * then hands it to the answer or response functions. The two report mutations build rows of text
 * cells under a title row and pass them to `mailReport`.
 */
import { mailReport } from '../mail';
import { answerFor, answerPost } from '../posts/answerPost';
import { namedTo } from '../posts/participants';
import { editablePost, readerIds } from '../posts/publishPost';
import { visiblePost } from '../posts/readPosts';
import { responseStats, responsesTo } from '../posts/responses';
import { ATTENDING } from '../posts/status';
import type { Resolvers } from './types';

const yesOrNo = (isSo: boolean) => (isSo ? 'Yes' : 'No');

export const viewerInput: Resolvers = {
  Query: {
    getPostViewerInputStats: (_, { input }, context) =>
      responseStats(
        context,
        editablePost(context, input.postId),
        input.responseFilter ?? 'all',
        input.searchQuery ?? '',
      ),
  },

  Mutation: {
    setViewerInput: (_, { input }, context) =>
      answerPost(
        context,
        input.postId,
        input.formFieldId,
        input.value,
        input.isRecurringTemplateSaveType ?? false,
      ),

    adminSetViewerInput: (_, { input }, context) => {
      answerFor(context, editablePost(context, input.postId), input.userId, input.value);
      return true;
    },

    adminCheckInUser: (_, { input }, context) => {
      // Checking somebody in also answers for them that they attend. The answer comes first, so if
      // it throws, no check-in is stored.
      answerFor(context, editablePost(context, input.postId), input.userId, ATTENDING);
      context.store.checkIns.set(input.postId, input.userId);
      return true;
    },

    sendPostViewsReport: (_, { input }, context) => {
      const { store, member } = context;
      const { views } = store;
      const post = visiblePost(context, input.postId);
      // Each view entry starts with the member's id, the one part needed here.
      const viewerIds = views.of(post.id).map(([id]) => id);
      // Joins those who viewed the post with those who can read it, so people who have not opened
      // it appear with 'No' and earlier viewers stay listed even if they are no longer readers.
      // The set removes duplicates: viewers 3 and 5 with readers 5 and 8 give 3, 5 and 8.
      const ids = new Set([...viewerIds, ...readerIds(context, post)]);
      const rows = namedTo(store, post, member, [...ids]).map(({ id, displayName }) => [
        displayName,
        yesOrNo(views.has(post.id, id)),
      ]);
      return mailReport(context, input.email, `Views of “${post.title}”`, [
        ['Name', 'Viewed'],
        ...rows,
      ]);
    },

    sendViewerInputReport: (_, { input }, context) => {
      const post = editablePost(context, input.postId);
      // Answers become text because the report's cells are strings.
      const rows = responsesTo(context, post).map(({ user, response, checkedIn }) => [
        user.displayName,
        String(response),
        yesOrNo(checkedIn),
      ]);
      return mailReport(context, input.email, `Responses to “${post.title}”`, [
        ['Name', 'Response', 'Checked in'],
        ...rows,
      ]);
    },
  },
};
