import { receive as mergeNewest } from 'app/_components/EditedRecord/editedRecord';
import { debounce } from 'app/_helpers/hooks/rateLimit';
import { isEqual } from 'app/_helpers/isEqual';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import {
  type CommentState,
  contentOf,
  hasCommentContentChanged,
  hasContent,
  ModeTypes,
} from './commentState';
import {
  ChangedElsewhere,
  type Draft,
  DraftQueue,
  type DraftRequests,
  EndedElsewhere,
} from './DraftQueue';

/** How long after the last change a stored draft is saved. */
const UPDATE_TIMEOUT = 2000;

/** Everything about one comment that is being written. It is replaced on each change. */
export interface Writing {
  state: CommentState;
  /** Whether it is an edit of a posted comment, which has no draft. */
  isPosted: boolean;
  /** The request that ends the writing, while it runs. */
  pending?: 'publish' | 'discard';
  /** Why the draft isn't saved. */
  failure?: unknown;
  /** What was written elsewhere in the meantime. Nothing is saved until the writer has decided. */
  rival?: PostComment;
  /** What the server has of it, and the requests for the rest. */
  queue: DraftQueue;
  /** These stay the same throughout, and do nothing once the writing is over. */
  change: (changes: CommentState['content']) => void;
  publish: () => Promise<void>;
  discard: () => Promise<void>;
  /** Merges in a newer version, or makes it the rival if both sides have changed the same. */
  receive: (newest: PostComment) => void;
  /** Goes on with the rival, and drops what was written here. */
  takeRival: () => void;
}

/** Whether anything was written here since the server last had it. Only that must not be lost. */
export const isUnsaved = ({ state, queue: { stored: saved } }: Writing) =>
  saved ? hasCommentContentChanged({ state, saved }) : hasContent(state);

/** Whether closing the page now would lose some of it. */
export const isLost = (writing: Writing) => writing.pending !== 'discard' && isUnsaved(writing);

/** Whether requests will save the rest: it has a draft, which is neither refused nor contested. */
export const savesItself = (writing: Writing) =>
  isLost(writing) && !(writing.isPosted || writing.rival || isServerRejection(writing.failure));

export interface EditingSnapshot {
  /** The comment being answered or edited. All others are in view mode. */
  activeCommentId: number | null;
  globalMode: ModeTypes;
  notifyRoom: boolean;
  /** Shown by the top-level box, or by the reply box of the active comment. */
  newComment: Writing;
  /** Counts published and discarded new comments, as a key for their box. */
  resetCount: number;
  /** By comment id. */
  edits: ReadonlyMap<number, Writing>;
}

/** What a member is writing under one post. It outlives the items and, until all is saved, the screen. */
export class CommentEditingStore {
  private snapshot: EditingSnapshot;
  private readonly listeners = new Set<() => void>();
  private readonly requests: DraftRequests;
  /** Has the open editor report what was typed last. The newest screen sets this and the next one. */
  flushInputs = () => {};
  refetchPost: () => unknown = () => {};
  private uploadingForms = 0;
  private readonly saveSoon = debounce((save: () => void) => save(), UPDATE_TIMEOUT);

  constructor(requests: DraftRequests) {
    this.requests = requests;
    this.snapshot = {
      activeCommentId: null,
      globalMode: ModeTypes.add,
      notifyRoom: false,
      newComment: this.begin(),
      resetCount: 0,
      edits: new Map(),
    };
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  getSnapshot = () => this.snapshot;

  /** Also true after a failed creation, and for an emptied box whose draft remains. */
  hasNewComment = () => {
    const { queue, state } = this.snapshot.newComment;
    return queue.exists || hasContent(state) || this.isUploading();
  };

  /** Whether requests are under way that need nobody at the screen. */
  isSaving = () =>
    this.all().some(
      (writing) => writing.pending || (hasContent(writing.state) && savesItself(writing)),
    );

  /** Unfinished uploads are in no working copy yet, and are lost when their form closes. */
  isUploading = () => this.uploadingForms > 0;

  /** Call while a form has unfinished uploads. Returns the function that ends it. */
  trackUpload = () => {
    this.uploadingForms++;
    return () => void this.uploadingForms--;
  };

  setNotifyRoom = (notifyRoom: boolean) => this.update({ notifyRoom });

  /** Sends a delayed save now. */
  flush = () => this.saveSoon.flush();

  private all = () => [this.snapshot.newComment, ...this.snapshot.edits.values()];

  /** Call it when the member returns, who may have gone on writing elsewhere. */
  refresh = () => {
    for (const { queue } of this.all()) void queue.refresh();
  };

  /** Call it when the post closes. */
  leave = () => {
    this.flush();
    for (const { queue } of this.all()) void queue.leave();
  };

  /** Changes the mode without asking. Unpublished changes to a published comment are dropped. */
  switchMode = (comment: PostComment, mode: ModeTypes) => {
    this.flush();
    // The working copy of a stored draft is newer than the thread's.
    const edits = new Map([...this.snapshot.edits].filter(([, { isPosted }]) => !isPosted));
    if (mode === ModeTypes.edit) {
      edits.set(comment.id, this.snapshot.edits.get(comment.id) ?? this.begin(comment));
    }
    const activeCommentId = mode === ModeTypes.view ? null : comment.id;
    this.update({ activeCommentId, globalMode: mode, edits });
  };

  /**
   * Call it when the thread changes: a draft may have been posted or deleted elsewhere. What was typed
   * here since stays, as a new comment.
   */
  releaseEnded = (getComment: (id: number) => PostComment | undefined) => {
    const endOf = ({ isPosted, pending, queue }: Writing) => {
      const comment = isPosted || pending ? undefined : getComment(queue.id ?? 0);
      return comment?.draft && !comment.deleted ? undefined : comment;
    };
    if (!this.all().some(endOf)) return;
    this.flushInputs();
    for (const writing of this.all()) {
      const saved = endOf(writing);
      if (!saved) continue;
      const { state, queue } = writing;
      if (!isUnsaved(writing) || !hasCommentContentChanged({ state, saved })) this.finish(queue);
      else if (!this.isNew(queue)) {
        this.continueAsNew(writing);
        this.requests.reportEnd();
      }
    }
  };

  private continueAsNew({ state, queue }: Writing) {
    this.close(queue.id);
    const { newComment } = this.snapshot;
    const [begun, added] = [contentOf(newComment.state), contentOf(state)];
    newComment.change({
      body: begun.body + added.body,
      attachments: [...begun.attachments, ...added.attachments],
    });
  }

  /** Ends all writing on a comment that has been published or deleted, or whose reply is done. */
  close = (id = 0) => {
    const edits = new Map(this.snapshot.edits);
    edits.delete(id);
    const wasActive = this.snapshot.activeCommentId === id;
    this.update({ edits, ...(wasActive && { activeCommentId: null, globalMode: ModeTypes.view }) });
  };

  /** Begins to write a new comment, or to edit one that is stored. */
  private begin(comment?: PostComment): Writing {
    const queue: DraftQueue = new DraftQueue(
      this.requests,
      (failure) => this.onSaved(queue, failure),
      comment,
    );
    return {
      state: { content: comment?.content ?? { body: '', attachments: [] } },
      isPosted: comment?.draft === false,
      queue,
      change: (changes) => this.change(queue, changes),
      publish: () => this.end(queue, 'publish'),
      discard: () => this.end(queue, 'discard'),
      receive: (newest) => this.receive(queue, newest),
      takeRival: () => {
        const rival = this.current(queue)?.rival;
        if (rival) this.set(queue, { state: rival, rival: undefined });
      },
    };
  }

  /** An editor reports once more when it unmounts. That must not reach the next comment. */
  private current = (queue: DraftQueue) => this.all().find((writing) => writing.queue === queue);

  private isNew = (queue: DraftQueue) => queue === this.snapshot.newComment.queue;

  private set(queue: DraftQueue, changes: Partial<Writing>) {
    const writing = this.current(queue);
    if (!writing) return;
    const changed = { ...writing, ...changes };
    if (this.isNew(queue)) this.update({ newComment: changed });
    else this.update({ edits: new Map(this.snapshot.edits).set(queue.id ?? 0, changed) });
  }

  private draftOf({ state, queue }: Writing): Draft {
    const { activeCommentId, globalMode } = this.snapshot;
    const parentId = globalMode === ModeTypes.add ? activeCommentId : null;
    return { content: contentOf(state), ...(this.isNew(queue) && { parentId }) };
  }

  private change(queue: DraftQueue, changes: CommentState['content']) {
    const writing = this.current(queue);
    if (!writing) return;
    const state = { content: { ...writing.state.content, ...changes } };
    this.set(queue, { state });
    if (!this.isNew(queue)) {
      if (!writing.isPosted) this.saveSoon(() => this.save(queue));
    } else if (hasContent(state)) this.save(queue);
  }

  private save(queue: DraftQueue) {
    const writing = this.current(queue);
    if (writing && !writing.rival) queue.save(this.draftOf(writing));
  }

  private onSaved(queue: DraftQueue, failure?: unknown) {
    if (failure instanceof ChangedElsewhere) this.receive(queue, failure.newest);
    else if (this.current(queue)?.failure !== failure) this.set(queue, { failure });
    else this.update({});
  }

  private receive(queue: DraftQueue, newest: PostComment) {
    if (!queue.isNews(newest)) return;
    this.flushInputs();
    const writing = this.current(queue);
    if (!writing) return;
    const stored = contentOf(newest);
    const base = contentOf(queue.base);
    const { edited, isContested } = mergeNewest(
      { base, edited: contentOf(writing.state), isContested: Boolean(writing.rival) },
      stored,
    );
    queue.take(newest);
    const rival = isContested ? newest : undefined;
    this.set(queue, { state: { content: edited }, rival, failure: undefined });
    if (!isEqual(edited, stored)) this.change(queue, {});
  }

  private async end(queue: DraftQueue, pending: 'publish' | 'discard') {
    const writing = this.current(queue);
    if (!writing) return;
    this.set(queue, { pending: writing.pending ?? pending });
    try {
      await (pending === 'publish' ? queue.publish(this.draftOf(writing)) : queue.discard());
      if (this.current(queue)) this.finish(queue);
    } catch (error) {
      if (error instanceof EndedElsewhere && !this.isNew(queue)) this.continueAsNew(writing);
      if (error instanceof ChangedElsewhere) {
        this.receive(queue, error.newest);
        if (!this.current(queue)?.rival) this.requests.reportMerge();
      }
      throw error;
    } finally {
      this.set(queue, { pending: undefined });
    }
  }

  private finish(queue: DraftQueue) {
    if (!this.isNew(queue)) return this.close(queue.id);
    const { resetCount, globalMode } = this.snapshot;
    this.update({
      newComment: this.begin(),
      resetCount: resetCount + 1,
      ...(globalMode === ModeTypes.add && { activeCommentId: null }),
    });
  }

  private update(changes: Partial<EditingSnapshot>) {
    this.snapshot = { ...this.snapshot, ...changes };
    for (const listener of this.listeners) listener();
  }
}
