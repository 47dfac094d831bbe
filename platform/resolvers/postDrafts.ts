/*
 * Creates, changes, schedules and publishes posts, both those in folders and private ones sent to
 * recipients. A post is looked up with the access its mutation needs, its resulting content is
 * validated where it has to be complete, and then the stored object is changed in place. The order
 * of these steps matters, since a check that comes after a write leaves that write standing.
 * Publishing and scheduling are handed on once the content is saved.
 */
import type { Context } from '../context';
import type {
  CreatePostInput,
  CreatePrivatePostInput,
  UpdatePostInput,
  UpdatePrivatePostInput,
} from '../generated/resolvers';
import { badInput, failure, forbidden, found } from '../guards';
import { clonePost } from '../posts/clonePost';
import { changesIn, contentFrom } from '../posts/contentInput';
import { filesOf } from '../posts/formValues';
import { isReaderEditable } from '../posts/isReaderEditable';
import { movePost, requireMayMove } from '../posts/movePost';
import {
  changePost,
  createDraft,
  deletePost,
  editablePost,
  type NewPost,
  publishPost,
} from '../posts/publishPost';
import { knownPost } from '../posts/readPosts';
import { requireComplete } from '../posts/requireComplete';
import { cancelSchedule, schedulePost } from '../posts/schedule';
import { occurrencesAfter, requireValidRule, type SeriesEdit } from '../posts/series';
import { findMemberByLogin } from '../store/members';
import { isPrivate, NOTIFY_POLICIES, type Post } from '../store/posts';
import { administersRoom } from '../store/rooms';
import type { Resolvers } from './types';

type WithContent = Pick<UpdatePostInput, 'content'>;

const contentOf = ({ content }: WithContent) => contentFrom(content);

/** The ids of members who were picked or entered by email address. */
function recipientIds(
  { store }: Context,
  { recipientUserIds, recipientEmails }: CreatePrivatePostInput,
) {
  // An address without a member gives an empty array, which `flatMap` drops, so unknown addresses
  // are skipped without an error here.
  const typed = (recipientEmails ?? []).flatMap(
    (email) => findMemberByLogin(store, email)?.id ?? [],
  );
  const picked = store.members.pick(recipientUserIds ?? []).map(({ id }) => id);
  // A member who was both picked and typed counts once: picked 3, 4 and typed 4, 6 give 3, 4, 6.
  return [...new Set([...picked, ...typed])];
}

function write(context: Context, post: Post, input: WithContent): Post {
  // The cover check below looks at the post's files, so the changes have to be applied first.
  changePost(context, post, changesIn(context, post, contentOf(input)));
  // A removed picture must not live on as the cover.
  const hasCover = filesOf(context.store, post).some(({ id }) => id === post.coverAttachmentId);
  if (!hasCover) post.coverAttachmentId = null;
  return post;
}

/** Creates a draft with content. If that is refused, nothing is kept. */
function createWith(
  context: Context,
  place: NewPost,
  input: Pick<CreatePostInput, 'content' | 'scheduledTime'>,
): Post {
  const draft = createDraft(context, place);
  // The draft is already in the store when its content is checked, so a refusal has to take it out
  // again.
  try {
    // Only a post with a scheduled time must be complete at this point; a plain draft may still
    // have gaps.
    if (input.scheduledTime) requirePublishable(context, draft, input);
    return write(context, draft, input);
  } catch (error) {
    context.store.posts.remove(draft.id);
    throw error;
  }
}

/**
 * Without a folder id the post stays where it is. An id that matches no folder is an error.
 */
const folderFor = ({ store }: Context, { folderId }: UpdatePostInput) =>
  folderId ? found(store.folders.get(folderId), 'Folder') : undefined;

function requireRecipients({ recipientIds }: Post): void {
  if (!recipientIds.length) throw badInput('Add at least one recipient');
}

/** Checks against the form of the folder that the post is going to. */
function requirePublishable(
  context: Context,
  post: Post,
  input: Pick<UpdatePostInput, 'content' | 'folderId'>,
  edit?: SeriesEdit,
): void {
  // The target folder wins over the post: a post with form 2 that goes to a folder with form 5 is
  // checked against form 5. If no folder is found, the post's own form and room apply.
  const { formId, roomId } = context.store.folders.get(input.folderId ?? 0) ?? post;
  if (roomId === null) requireRecipients(post);
  // Checks a copy that carries the target's form and room, so a refusal leaves the stored post
  // unmoved.
  requireComplete(context, { ...post, formId, roomId }, contentOf(input));
  // Submitted values are laid over the stored ones, so a request that sends only part of the form
  // is judged by the combined result.
  requireValidRule({ ...post.form, ...contentOf(input).form }, edit);
}

function liveEditablePost(context: Context, postId: number): Post {
  const post = editablePost(context, postId);
  if (post.deleted) throw badInput('This post has been deleted');
  return post;
}

/**
 * Accepts drafts and scheduled posts. Others, such as published or pending ones, are refused, so
 * the draft mutations can't change what readers already see.
 */
function editableDraft(context: Context, { postId }: UpdatePostInput): Post {
  const post = liveEditablePost(context, postId);
  if (post.status !== 'draft' && post.status !== 'scheduled') {
    throw failure('No draft', 'BAD_USER_INPUT');
  }
  return post;
}

/**
 * An omitted policy keeps the stored one. Returning the matching known value, rather than the
 * request's text, gives the result its narrow type.
 */
function notifyPolicyOf({ notifyPolicy }: UpdatePostInput, post: Post) {
  if (!notifyPolicy) return post.notifyPolicy;
  const policy = NOTIFY_POLICIES.find((known) => known === notifyPolicy);
  if (!policy) throw failure(`There is no notify policy ${notifyPolicy}`, 'BAD_USER_INPUT');
  return policy;
}

/** Saves a room post's place, content and policy. Only its room's admins may notify everyone. */
function save(context: Context, post: Post, input: UpdatePostInput): Post {
  // Policy and folder are both resolved before the move, so a wrong name or id is refused while
  // the post is still untouched.
  const policy = notifyPolicyOf(input, post);
  const folder = folderFor(context, input);
  if (folder) movePost(context, post, folder);
  // Looked up after the move, so what counts is whether the caller administers the room the post
  // ends up in.
  const room = context.store.rooms.get(post.roomId ?? 0);
  const mayNotifyAll = !!room && administersRoom(room, context.member);
  // Other callers get 'standard' instead of an error, even when 'allMembers' was already stored on
  // the post and the request omits the policy.
  post.notifyPolicy = policy === 'allMembers' && !mayNotifyAll ? 'standard' : policy;
  return write(context, post, input);
}

function savePrivate(context: Context, post: Post, input: UpdatePrivatePostInput): Post {
  if (!isPrivate(post)) throw badInput('This post is not private');
  // Leaving out both lists keeps the recipients. Sending either one replaces the whole list, and
  // an empty list clears it.
  if (input.recipientUserIds || input.recipientEmails) {
    const chosen = recipientIds(context, input);
    const isNew = (id: number) => !post.recipientIds.includes(id);
    // Readers may be removed from a published post but not added: going from 1, 4 to just 1
    // passes, going to 1, 6 is refused.
    if (post.status === 'published' && chosen.some(isNew)) {
      throw forbidden('A newcomer would read the replies to the others');
    }
    post.recipientIds = chosen;
  }
  return write(context, post, input);
}

/** Draft and publish mutations. Content is merged: whatever a request omits stays as it is. */
export const postDrafts: Resolvers = {
  Mutation: {
    createPostDraft: (_, { input }, context) => {
      const draft = createWith(context, { folderId: input.folderId }, input);
      if (input.scheduledTime) schedulePost(context, draft, input.scheduledTime);
      return draft;
    },

    createPrivatePostDraft: (_, { input }, context) =>
      createWith(context, { recipientIds: recipientIds(context, input) }, input),

    updatePostDraft: (_, { input }, context) => {
      const draft = editableDraft(context, input);
      // Comes before saving, so a draft that isn't ready to be scheduled keeps its old content.
      if (input.scheduledTime) requirePublishable(context, draft, input);
      save(context, draft, input);
      if (input.scheduledTime) schedulePost(context, draft, input.scheduledTime);
      return draft;
    },

    updatePrivatePostDraft: (_, { input }, context) =>
      savePrivate(context, editableDraft(context, input), input),

    publishPost: (_, { input }, context) => {
      // Looks the post up without requiring edit rights, because an inline edit may come from a
      // reader. The other branch makes the stricter check.
      const post = knownPost(context, input.postId);
      const form = context.store.forms.get(post.formId);
      // Sending a notify policy, even the current one, rules out an inline edit and takes the full
      // publishing path.
      const isInlineEdit =
        post.status === 'published' &&
        !post.deleted &&
        !input.notifyPolicy &&
        isReaderEditable(form, contentOf(input));
      if (isInlineEdit) {
        requireComplete(context, post, contentOf(input));
        write(context, post, input);
      } else {
        // Saving changes the stored post in place, so its earlier state and form values are copied
        // first. Without the copies, `before` would show the new content.
        const before = { ...liveEditablePost(context, post.id), form: { ...post.form } };
        const isForAll = input.isRecurringTemplateSaveType ?? false;
        const folder = folderFor(context, input);
        // When the whole series is edited, the rights to each later occurrence are checked before
        // anything is written, so one refusal leaves the series as it was.
        for (const later of isForAll ? occurrencesAfter(context.store, post) : []) {
          editablePost(context, later.id);
          if (folder && folder.roomId !== post.roomId) requireMayMove(context, later, folder);
        }
        requirePublishable(context, post, input, { before, isForAll });
        save(context, post, input);
        // Editing a post that awaits approval doesn't approve it.
        if (post.status !== 'pending')
          return publishPost(context, post.id, {}, { before, isForAll });
      }
      // Reached by inline edits and by pending posts; the others have returned through
      // `publishPost`.
      context.publish('postPublished', post);
      return post;
    },

    publishPrivatePost: (_, { input }, context) => {
      const post = liveEditablePost(context, input.postId);
      requireComplete(context, post, contentOf(input));
      savePrivate(context, post, input);
      // Saving has skipped unknown addresses, so they are searched for again here. The content and
      // the known recipients are kept when this refuses to publish.
      const unknown = input.recipientEmails?.find(
        (email) => !findMemberByLogin(context.store, email),
      );
      if (unknown) throw failure(`No member has the address ${unknown}`, 'BAD_USER_INPUT');
      // Has to follow the save, because only then does the post hold the recipients from this
      // request.
      requireRecipients(post);
      return publishPost(context, post.id);
    },

    cancelScheduledPost: (_, { postId }, context) => cancelSchedule(context, postId),
    clonePost: (_, { postId }, context) => clonePost(context, postId),
    deletePost: (_, { postId, isRecurringTemplateSaveType }, context) =>
      deletePost(context, postId, isRecurringTemplateSaveType ?? false),
  },
};
