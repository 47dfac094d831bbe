import { debounce } from 'app/_helpers/hooks/rateLimit';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import {
  type CommentState,
  contentOf,
  hasCommentContentChanged,
  hasContent,
  ModeTypes,
} from './commentState';
import { DraftQueue, type DraftRequests, EndedElsewhere } from './DraftQueue';

/** How long after the last change a stored draft is saved. */
const UPDATE_TIMEOUT = 2000;

/** Everything about one comment that is being written. It is replaced on each change. */
export interface Writing {
  state: CommentState;
  /** The request that ends the writing, while it runs. */
  pending?: 'publish' | 'discard';
  /** What the server has of it, as far as this device knows. */
  stored: () => CommentState | undefined;
  /** These stay the same throughout, and do nothing once the writing is over. */
  change: (changes: CommentState['content']) => void;
  publish: () => Promise<void>;
  discard: () => Promise<void>;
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
  private newDraft: DraftQueue;
  /**
   * Stored drafts as they were opened, by id. Their working copies are newer than the thread's, so
   * they are kept on leaving edit mode.
   */
  private readonly storedDrafts = new Map<number, CommentState>();
  private uploadingForms = 0;
  private readonly saveSoon = debounce((save: () => void) => save(), UPDATE_TIMEOUT);

  constructor(requests: DraftRequests) {
    this.requests = requests;
    this.newDraft = new DraftQueue(requests);
    this.snapshot = {
      activeCommentId: null,
      globalMode: ModeTypes.add,
      notifyRoom: false,
      newComment: this.emptyComment(this.newDraft),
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
  hasNewComment = () =>
    this.newDraft.exists || hasContent(this.snapshot.newComment.state) || this.isUploading();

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

  /** Changes the mode without asking. Unpublished changes to a published comment are dropped. */
  switchMode = (comment: PostComment, mode: ModeTypes) => {
    this.flush();
    const edits = new Map([...this.snapshot.edits].filter(([id]) => this.storedDrafts.has(id)));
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
    const opened = this.storedDrafts.get(id);
    this.close(id);
    if (!writing || writing.pending) return false;
    this.saveSoon.cancel();
    const { state } = writing;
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
    this.storedDrafts.delete(id);
    const edits = new Map(this.snapshot.edits);
    edits.delete(id);
    const wasActive = this.snapshot.activeCommentId === id;
    this.update({ edits, ...(wasActive && { activeCommentId: null, globalMode: ModeTypes.view }) });
  };

  private emptyComment(queue: DraftQueue) {
    const draftOf = (state: CommentState) => {
      const { activeCommentId, globalMode } = this.snapshot;
      const parentId = globalMode === ModeTypes.add ? activeCommentId : null;
      return { content: contentOf(state), parentId };
    };
    return writingOf({
      state: { content: { body: '', attachments: [] } },
      stored: () => queue.stored,
      read: () => this.snapshot.newComment,
      write: (newComment) => this.update({ newComment }),
      onChange: (state) => hasContent(state) && queue.save(draftOf(state)),
      publish: (state) => queue.publish(draftOf(state)),
      discard: () => queue.discard(),
      onEnd: () => this.resetNewComment(),
    });
  }

  private resetNewComment() {
    const { resetCount, globalMode } = this.snapshot;
    this.newDraft = new DraftQueue(this.requests);
    this.update({
      newComment: this.emptyComment(this.newDraft),
      resetCount: resetCount + 1,
      ...(globalMode === ModeTypes.add && { activeCommentId: null }),
    });
  }

  private editOf({ id, draft, content }: PostComment) {
    const queue = new DraftQueue(this.requests, { id, draft });
    if (draft) this.storedDrafts.set(id, { content });
    return writingOf({
      state: { content },
      stored: () => queue.stored ?? { content },
      read: () => this.snapshot.edits.get(id),
      write: (edit) => this.update({ edits: new Map(this.snapshot.edits).set(id, edit) }),
      onChange: (state) => draft && this.saveSoon(() => queue.save({ content: contentOf(state) })),
      publish: (state) =>
        queue.publish({ content: contentOf(state) }).catch((error) => {
          if (error instanceof EndedElsewhere) this.continueAsNew(state);
          throw error;
        }),
      discard: () => queue.discard(),
      onEnd: () => this.close(id),
    });
  }

  private update(changes: Partial<EditingSnapshot>) {
    this.snapshot = { ...this.snapshot, ...changes };
    for (const listener of this.listeners) listener();
  }
}

interface WritingOptions extends Pick<Writing, 'state' | 'stored'> {
  read: () => Writing | undefined;
  write: (writing: Writing) => void;
  onChange: (state: CommentState) => void;
  publish: (state: CommentState) => Promise<void>;
  discard: () => Promise<void>;
  onEnd: () => void;
}

function writingOf(options: WritingOptions): Writing {
  const { state, stored, read, write, onChange, onEnd, ...requests } = options;
  /** An editor reports once more when it unmounts. That must not reach the next comment. */
  const current = () => (read()?.change === change ? read() : undefined);

  function change(changes: CommentState['content']) {
    const writing = current();
    if (!writing) return;
    const next = { content: { ...writing.state.content, ...changes } };
    write({ ...writing, state: next });
    onChange(next);
  }

  async function end(pending: 'publish' | 'discard') {
    const before = current();
    if (!before) return;
    if (!before.pending) write({ ...before, pending });
    try {
      await requests[pending](before.state);
      if (current()) onEnd();
    } finally {
      const after = current();
      if (after) write({ ...after, pending: undefined });
    }
  }

  return { state, stored, change, publish: () => end('publish'), discard: () => end('discard') };
}
