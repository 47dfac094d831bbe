import { receive as mergeNewest } from 'app/_components/EditedRecord/editedRecord';
import { debounce } from 'app/_helpers/hooks/rateLimit';
import { isEqual } from 'app/_helpers/isEqual';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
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
  /** The version that the writing began with. */
  opened: CommentState;
  /** What the server has of it, as far as this device knows. */
  stored: () => CommentState | undefined;
  /** Whether the server has the comment, or is about to. */
  exists: () => boolean;
  /** These stay the same throughout, and do nothing once the writing is over. */
  change: (changes: CommentState['content']) => void;
  publish: () => Promise<void>;
  discard: () => Promise<void>;
  /** Merges in a newer version, or makes it the rival if both sides have changed the same. */
  receive: (newest: PostComment) => void;
  /** Goes on with the rival, and drops what was written here. */
  takeRival: () => void;
  /** Looks whether it was continued elsewhere. */
  refresh: () => void;
  leave: () => void;
}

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

/** What a member is writing under one post. It lives outside the items, so it outlives them. */
export class CommentEditingStore {
  private snapshot: EditingSnapshot;
  private readonly listeners = new Set<() => void>();
  private readonly requests: DraftRequests;
  private readonly flushInputs: () => void;
  private uploadingForms = 0;
  private readonly saveSoon = debounce((save: () => void) => save(), UPDATE_TIMEOUT);

  /** `flushInputs` has the open editor report what was typed last. */
  constructor(requests: DraftRequests, flushInputs: () => void) {
    this.requests = requests;
    this.flushInputs = flushInputs;
    this.snapshot = {
      activeCommentId: null,
      globalMode: ModeTypes.add,
      notifyRoom: false,
      newComment: this.emptyComment(),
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
    const { exists, state } = this.snapshot.newComment;
    return exists() || hasContent(state) || this.isUploading();
  };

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
    for (const writing of this.all()) writing.refresh();
  };

  /** Call it when the post closes. */
  leave = () => {
    this.flush();
    for (const writing of this.all()) writing.leave();
  };

  /** Changes the mode without asking. Unpublished changes to a published comment are dropped. */
  switchMode = (comment: PostComment, mode: ModeTypes) => {
    this.flush();
    // The working copy of a stored draft is newer than the thread's.
    const edits = new Map([...this.snapshot.edits].filter(([, { isPosted }]) => !isPosted));
    if (mode === ModeTypes.edit) {
      edits.set(comment.id, this.snapshot.edits.get(comment.id) ?? this.editOf(comment));
    }
    const activeCommentId = mode === ModeTypes.view ? null : comment.id;
    this.update({ activeCommentId, globalMode: mode, edits });
  };

  /**
   * A stored draft was posted or deleted, perhaps elsewhere. What was typed here and isn't in the
   * posted comment goes on as a new one. Returns whether there was any.
   */
  release = (id: number, posted?: CommentState) => {
    const writing = this.snapshot.edits.get(id);
    this.close(id);
    if (!writing || writing.pending) return false;
    this.saveSoon.cancel();
    const { state, opened } = writing;
    const isKept = [opened, posted].every((saved) => hasCommentContentChanged({ state, saved }));
    if (isKept) this.continueAsNew(state);
    return isKept;
  };

  private continueAsNew(state: CommentState) {
    const { newComment } = this.snapshot;
    const [begun, added] = [contentOf(newComment.state), contentOf(state)];
    newComment.change({
      body: begun.body + added.body,
      attachments: [...begun.attachments, ...added.attachments],
    });
  }

  /** Ends all writing on a comment that has been published or deleted, or whose reply is done. */
  close = (id: number) => {
    const edits = new Map(this.snapshot.edits);
    edits.delete(id);
    const wasActive = this.snapshot.activeCommentId === id;
    this.update({ edits, ...(wasActive && { activeCommentId: null, globalMode: ModeTypes.view }) });
  };

  private emptyComment() {
    return this.begin({
      read: () => this.snapshot.newComment,
      write: (newComment) => this.update({ newComment }),
      draftOf: (state) => {
        const { activeCommentId, globalMode } = this.snapshot;
        const parentId = globalMode === ModeTypes.add ? activeCommentId : null;
        return { content: contentOf(state), parentId };
      },
      onChange: (state, save) => hasContent(state) && save(),
      onEnd: () => this.resetNewComment(),
    });
  }

  private resetNewComment() {
    const { resetCount, globalMode } = this.snapshot;
    this.update({
      newComment: this.emptyComment(),
      resetCount: resetCount + 1,
      ...(globalMode === ModeTypes.add && { activeCommentId: null }),
    });
  }

  private editOf(comment: PostComment) {
    const { id, draft } = comment;
    return this.begin({
      comment,
      read: () => this.snapshot.edits.get(id),
      write: (edit) => this.update({ edits: new Map(this.snapshot.edits).set(id, edit) }),
      draftOf: (state) => ({ content: contentOf(state) }),
      onChange: (_, save) => draft && this.saveSoon(save),
      onEnd: () => this.close(id),
      onEndedElsewhere: (state) => this.continueAsNew(state),
    });
  }

  private begin(options: WritingOptions): Writing {
    const { comment, read, write, draftOf, onChange, onEnd, onEndedElsewhere } = options;
    const queue = new DraftQueue(this.requests, onSaved, comment);
    const opened = { content: comment?.content ?? { body: '', attachments: [] } };
    /** An editor reports once more when it unmounts. That must not reach the next comment. */
    const current = () => (read()?.change === change ? read() : undefined);
    const notify = () => this.update({});

    function save() {
      const writing = current();
      if (writing && !writing.rival) queue.save(draftOf(writing.state));
    }

    function onSaved(failure?: unknown) {
      if (failure instanceof ChangedElsewhere) return receive(failure.newest);
      const writing = current();
      if (writing && writing.failure !== failure) write({ ...writing, failure });
      else notify();
    }

    function change(changes: CommentState['content']) {
      const writing = current();
      if (!writing) return;
      const state = { content: { ...writing.state.content, ...changes } };
      write({ ...writing, state });
      onChange(state, save);
    }

    const receive = (newest: PostComment) => {
      if (!queue.isNews(newest)) return;
      this.flushInputs();
      const writing = current();
      if (!writing) return;
      const stored = contentOf(newest);
      const { edited, isContested } = mergeNewest(
        {
          base: contentOf(queue.base),
          edited: contentOf(writing.state),
          isContested: Boolean(writing.rival),
        },
        stored,
      );
      queue.take(newest);
      const rival = isContested ? newest : undefined;
      write({ ...writing, state: { content: edited }, opened: newest, rival, failure: undefined });
      if (!isEqual(edited, stored)) change({});
    };

    const end = async (pending: 'publish' | 'discard') => {
      const before = current();
      if (!before) return;
      if (!before.pending) write({ ...before, pending });
      try {
        await (pending === 'publish' ? queue.publish(draftOf(before.state)) : queue.discard());
        if (current()) onEnd();
      } catch (error) {
        if (error instanceof EndedElsewhere) onEndedElsewhere?.(before.state);
        if (error instanceof ChangedElsewhere) {
          receive(error.newest);
          if (!current()?.rival) this.requests.reportMerge();
        }
        throw error;
      } finally {
        const after = current();
        if (after) write({ ...after, pending: undefined });
      }
    };

    return {
      state: queue.unsaved ?? opened,
      opened,
      isPosted: comment?.draft === false,
      stored: () => queue.stored,
      exists: () => queue.exists,
      change,
      publish: () => end('publish'),
      discard: () => end('discard'),
      receive,
      takeRival() {
        const writing = current();
        if (writing?.rival) write({ ...writing, state: writing.rival, rival: undefined });
      },
      refresh: () => void queue.refresh(),
      leave: () => void queue.leave(),
    };
  }

  private update(changes: Partial<EditingSnapshot>) {
    this.snapshot = { ...this.snapshot, ...changes };
    for (const listener of this.listeners) listener();
  }
}

interface WritingOptions {
  /** Absent for a new comment. */
  comment?: PostComment;
  read: () => Writing | undefined;
  write: (writing: Writing) => void;
  draftOf: (state: CommentState) => Draft;
  /** `save` sends what is there when it is called. */
  onChange: (state: CommentState, save: () => void) => void;
  onEnd: () => void;
  onEndedElsewhere?: (state: CommentState) => void;
}
