import type { Context } from '../context';
import { failure, found } from '../guards';
import { changePost, createDraft, editablePost, moveDraft } from '../posts/publishPost';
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

/** Everybody who was picked, or whose address was typed. */
function recipientIds({ store }: Context, { recipientUserIds, recipientEmails }: Recipients) {
  const typed = (recipientEmails ?? []).flatMap((email) => memberNamed(store, email)?.id ?? []);
  return [...new Set([...(recipientUserIds ?? []), ...typed])];
}

function write(context: Context, post: Post, { content }: Written): Post {
  const form = context.store.forms.get(post.formId);
  return changePost(context, post, changesIn(context.store, form, content ?? {}));
}

function editableDraft(context: Context, { postId }: Update): Post {
  const post = editablePost(context, postId);
  if (post.status === 'published' || post.deleted) throw failure('No draft', 'BAD_USER_INPUT');
  return post;
}

/** Posts that only their author sees so far. Each save brings what was changed since the last. */
export const postDrafts: Resolvers = {
  Mutation: {
    createPostDraft: (_: unknown, { input }: Input<{ folderId: number }>, context: Context) =>
      write(context, createDraft(context, { folderId: input.folderId }), input),

    createPrivatePostDraft: (_: unknown, { input }: Input<Recipients>, context: Context) => {
      const draft = createDraft(context, { recipientIds: recipientIds(context, input) });
      return write(context, draft, input);
    },

    updatePostDraft: (
      _: unknown,
      { input }: Input<Update & { folderId?: number | null }>,
      context: Context,
    ) => {
      const draft = editableDraft(context, input);
      if (input.folderId) {
        moveDraft(context, draft, found(context.store.folders.get(input.folderId), 'Folder'));
      }
      return write(context, draft, input);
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
