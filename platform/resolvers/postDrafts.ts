import type { Context } from '../context';
import type { CreatePrivatePostInput, UpdatePostInput } from '../generated/resolvers';
import { failure, found } from '../guards';
import { type ContentInput, changesIn } from '../posts/contentInput';
import { isReaderEditable } from '../posts/isReaderEditable';
import {
  changePost,
  createDraft,
  editablePost,
  moveDraft,
  publishPost,
} from '../posts/publishPost';
import { visiblePost } from '../posts/readPosts';
import { findMemberByLogin } from '../store/members';
import type { Post } from '../store/posts';
import type { Resolvers } from './types';

type WithContent = Pick<UpdatePostInput, 'content'>;

const contentOf = ({ content }: WithContent) => (content ?? {}) as ContentInput;

/** The ids of members who were picked or entered by email address. */
function recipientIds(
  { store }: Context,
  { recipientUserIds, recipientEmails }: CreatePrivatePostInput,
) {
  const typed = (recipientEmails ?? []).flatMap(
    (email) => findMemberByLogin(store, email)?.id ?? [],
  );
  return [...new Set([...(recipientUserIds ?? []), ...typed])];
}

function write(context: Context, post: Post, input: WithContent): Post {
  return changePost(context, post, changesIn(context, post, contentOf(input)));
}

function move(context: Context, draft: Post, { folderId }: UpdatePostInput): void {
  if (folderId) moveDraft(context, draft, found(context.store.folders.get(folderId), 'Folder'));
}

function editableDraft(context: Context, { postId }: UpdatePostInput): Post {
  const post = editablePost(context, postId);
  if (post.status === 'published' || post.deleted) throw failure('No draft', 'BAD_USER_INPUT');
  return post;
}

/** Draft and publish mutations. Each save sends only what changed since the previous one. */
export const postDrafts: Resolvers = {
  Mutation: {
    createPostDraft: (_, { input }, context) =>
      write(context, createDraft(context, { folderId: input.folderId }), input),

    createPrivatePostDraft: (_, { input }, context) => {
      const draft = createDraft(context, { recipientIds: recipientIds(context, input) });
      return write(context, draft, input);
    },

    updatePostDraft: (_, { input }, context) => {
      const draft = editableDraft(context, input);
      move(context, draft, input);
      return write(context, draft, input);
    },

    publishPost: (_, { input }, context) => {
      const post = visiblePost(context, input.postId);
      const isPublished = post.status === 'published';
      if (isPublished && isReaderEditable(context.store.forms.get(post.formId), contentOf(input))) {
        write(context, post, input);
        context.publish('postPublished', post);
        return post;
      }
      editablePost(context, post.id);
      if (!isPublished) move(context, post, input);
      write(context, post, input);
      return publishPost(context, post.id);
    },

    updatePrivatePostDraft: (_, { input }, context) => {
      const draft = editableDraft(context, input);
      if (input.recipientUserIds || input.recipientEmails) {
        draft.recipientIds = recipientIds(context, input);
      }
      return write(context, draft, input);
    },
  },
};
