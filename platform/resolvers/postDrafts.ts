import type { Context } from '../context';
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

interface WithContent {
  content?: ContentInput | null;
}

interface Recipients {
  recipientUserIds?: number[] | null;
  recipientEmails?: string[] | null;
}

interface Input<Value> {
  input: Value & WithContent;
}

type Update = { postId: number } & WithContent;

interface FolderInput {
  folderId?: number | null;
}

/** The ids of members who were picked or entered by email address. */
function recipientIds({ store }: Context, { recipientUserIds, recipientEmails }: Recipients) {
  const typed = (recipientEmails ?? []).flatMap(
    (email) => findMemberByLogin(store, email)?.id ?? [],
  );
  return [...new Set([...(recipientUserIds ?? []), ...typed])];
}

function write(context: Context, post: Post, { content }: WithContent): Post {
  return changePost(context, post, changesIn(context, post, content ?? {}));
}

function move(context: Context, draft: Post, { folderId }: FolderInput): void {
  if (folderId) moveDraft(context, draft, found(context.store.folders.get(folderId), 'Folder'));
}

function editableDraft(context: Context, { postId }: Update): Post {
  const post = editablePost(context, postId);
  if (post.status === 'published' || post.deleted) throw failure('No draft', 'BAD_USER_INPUT');
  return post;
}

/** Draft and publish mutations. Each save sends only what changed since the previous one. */
export const postDrafts: Resolvers = {
  Mutation: {
    createPostDraft: (_: unknown, { input }: Input<{ folderId: number }>, context: Context) =>
      write(context, createDraft(context, { folderId: input.folderId }), input),

    createPrivatePostDraft: (_: unknown, { input }: Input<Recipients>, context: Context) => {
      const draft = createDraft(context, { recipientIds: recipientIds(context, input) });
      return write(context, draft, input);
    },

    updatePostDraft: (_: unknown, { input }: Input<Update & FolderInput>, context: Context) => {
      const draft = editableDraft(context, input);
      move(context, draft, input);
      return write(context, draft, input);
    },

    publishPost: (_: unknown, { input }: Input<Update & FolderInput>, context: Context) => {
      const post = visiblePost(context, input.postId);
      const isPublished = post.status === 'published';
      if (
        isPublished &&
        isReaderEditable(context.store.forms.get(post.formId), input.content ?? {})
      ) {
        write(context, post, input);
        context.publish('postPublished', post);
        return post;
      }
      editablePost(context, post.id);
      if (!isPublished) move(context, post, input);
      write(context, post, input);
      return publishPost(context, post.id);
    },

    updatePrivatePostDraft: (
      _: unknown,
      { input }: Input<Update & Recipients>,
      context: Context,
    ) => {
      const draft = editableDraft(context, input);
      if (input.recipientUserIds || input.recipientEmails) {
        draft.recipientIds = recipientIds(context, input);
      }
      return write(context, draft, input);
    },
  },
};
