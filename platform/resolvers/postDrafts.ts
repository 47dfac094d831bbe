import type { Context } from '../context';
import { failure, found } from '../guards';
import { isForReaders } from '../posts/fieldsOfReaders';
import {
  changePost,
  createDraft,
  editablePost,
  moveDraft,
  publishPost,
} from '../posts/publishPost';
import { visiblePost } from '../posts/readPosts';
import { changesIn, type WrittenContent } from '../posts/writtenContent';
import { memberNamed } from '../store/members';
import type { Post } from '../store/posts';
import type { Resolvers } from './types';

interface Written {
  content?: WrittenContent | null;
}

interface Recipients {
  recipientUserIds?: number[] | null;
  recipientEmails?: string[] | null;
}

interface Input<Value> {
  input: Value & Written;
}

type Update = { postId: number } & Written;

interface Place {
  folderId?: number | null;
}

/** Everybody who was picked, or whose address was typed. */
function recipientIds({ store }: Context, { recipientUserIds, recipientEmails }: Recipients) {
  const typed = (recipientEmails ?? []).flatMap((email) => memberNamed(store, email)?.id ?? []);
  return [...new Set([...(recipientUserIds ?? []), ...typed])];
}

function write(context: Context, post: Post, { content }: Written): Post {
  const form = context.store.forms.get(post.formId);
  return changePost(context, post, changesIn(context.store, form, content ?? {}));
}

function move(context: Context, draft: Post, { folderId }: Place): void {
  if (folderId) moveDraft(context, draft, found(context.store.folders.get(folderId), 'Folder'));
}

function editableDraft(context: Context, { postId }: Update): Post {
  const post = editablePost(context, postId);
  if (post.status === 'published' || post.deleted) throw failure('No draft', 'BAD_USER_INPUT');
  return post;
}

/** Posts on their way to their readers. Each save brings what was changed since the last. */
export const postDrafts: Resolvers = {
  Mutation: {
    createPostDraft: (_: unknown, { input }: Input<{ folderId: number }>, context: Context) =>
      write(context, createDraft(context, { folderId: input.folderId }), input),

    createPrivatePostDraft: (_: unknown, { input }: Input<Recipients>, context: Context) => {
      const draft = createDraft(context, { recipientIds: recipientIds(context, input) });
      return write(context, draft, input);
    },

    updatePostDraft: (_: unknown, { input }: Input<Update & Place>, context: Context) => {
      const draft = editableDraft(context, input);
      move(context, draft, input);
      return write(context, draft, input);
    },

    publishPost: (_: unknown, { input }: Input<Update & Place>, context: Context) => {
      const post = visiblePost(context, input.postId);
      const isOut = post.status === 'published';
      if (isOut && isForReaders(context.store.forms.get(post.formId), input.content ?? {})) {
        write(context, post, input);
        context.publish('postPublished', post);
        return post;
      }
      editablePost(context, post.id);
      if (!isOut) move(context, post, input);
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
